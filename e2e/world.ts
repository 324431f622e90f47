import { request } from 'node:http';
import { json } from 'node:stream/consumers';
import { type BrowserContext, test as base, expect, type Page } from '@playwright/test';
import type { WorldPlan } from '../sandbox/service/worlds.ts';
import type { Credentials, Letter, PreparedAnswer, ReceivedCall } from '../sandbox/world/World.ts';

export { expect };

const HOST = `127.0.0.1:${process.env.SANDBOX_PORT}`;

export type Role =
  | 'employee'
  | 'manager'
  | 'administrator'
  | 'newHire'
  | 'arabicSpeaker'
  | 'wageAccess'
  | 'quiet'
  | 'onLeave'
  | 'returning'
  | 'secondFactor'
  | 'expiredPassword'
  | 'suspended'
  | 'forcedPassword'
  | 'challenged'
  | 'lastAttempt'
  | 'blockedDevice'
  | 'secondRegion'
  | 'groupDirector'
  | 'groupEmployee'
  | 'singleSignOn';

type Answer = Omit<PreparedAnswer, 'times'> & { times?: number };
type Sought = { method?: string; path: string | RegExp };

/** A journey's own instance of the local service, and the functions that control it. */
export class JourneyWorld {
  readonly name: string;
  address = '';
  companies: { slug: string; region: 'aws' | 'oci' }[] = [];
  people = {} as Record<Role, Credentials>;

  constructor(name: string) {
    this.name = name;
  }

  private async control<Result>(method: string, path = '', body?: unknown): Promise<Result> {
    const answer = await fetch(`http://${HOST}/sandbox/worlds/${this.name}${path}`, {
      method,
      ...(body === undefined ? {} : { body: JSON.stringify(body) }),
    });
    const result = await answer.json();
    if (!answer.ok) throw new Error(result.error);
    return result;
  }

  create = async (plan: WorldPlan) => {
    Object.assign(this, await this.control('POST', '', plan));
  };
  patch = async (changes: Omit<WorldPlan, 'scenario'>) => {
    Object.assign(this, await this.control('PATCH', '', changes));
  };
  answer = (answer: Answer) => this.control<object>('POST', '/answers', answer);
  outbox = () => this.control<Letter[]>('GET', '/outbox');

  /** Returns the requests that the service received, oldest first. */
  calls = async ({ method, path }: Sought = { path: '' }) => {
    const calls = await this.control<ReceivedCall[]>('GET', '/calls');
    return calls.filter(
      (call) =>
        (!method || call.method === method) &&
        (typeof path === 'string' ? call.path.includes(path) : path.test(call.path)),
    );
  };

  /** Returns the latest code that was sent to anybody. */
  code = async (): Promise<string> => {
    const letters = await this.outbox();
    const letter = letters.findLast(({ code }) => code);
    if (!letter?.code) throw new Error('Nobody was sent a code');
    return letter.code;
  };

  async openSession(role: Role) {
    const { login, password, slug } = this.people[role];
    const region = this.companies.find((company) => company.slug === slug)?.region ?? 'aws';
    const call = (path: string, options?: CallOptions) =>
      callService(new URL(this.address).host, `/${region}/mobile/v2${path}`, options);
    const body = { login, password, slug, type: 'android' };
    const { access_token: token } = await call(`/sessions?slug=${slug}`, { body });
    if (!token) throw new Error(`${role} can't sign in`);
    return { token: String(token), slug, region, call };
  }

  /**
   * Returns the person's own requests or, with another `type`, those of another list, newest first.
   * Each entry has the parameters of the details screen. `status` is a status of the lists' filter.
   */
  async requestsOf(role: Role, { type = 'employee_requests', status = '' } = {}) {
    const { token, slug, call } = await this.openSession(role);
    const filter = status && `&filter[status][]=${encodeURIComponent(status)}`;
    const path = `/requests/approvals?slug=${slug}&type=${type}&rpp=200${filter}`;
    const { requests } = await call(path, { token });
    return (requests as ListedRow[]).map(({ request_type, request, employee }) => ({
      requestType: request_type,
      requestId: request.id,
      employeeId: employee.id,
    }));
  }

  /**
   * Sends a request as this person and returns its data. The path needs a query, as in
   * `/spend/…/expense_claims?scope=myself`. With a body the request is a POST.
   */
  async ask<Data>(role: Role, path: string, body?: object): Promise<Data> {
    const { token, slug, region } = await this.openSession(role);
    const address = `/${region}${path}&slug=${slug}`;
    return (await callService(new URL(this.address).host, address, { token, body })) as Data;
  }

  /** Lets the client start with a session, as after an earlier visit. */
  async signIn(target: Page | BrowserContext, role: Role, locale: 'en' | 'ar' = 'en') {
    const { token, slug, region } = await this.openSession(role);
    await keep(target, {
      // Without this encryption key, the client couldn't read the stored session.
      'keychain:raziziru.storage': 'k'.repeat(32),
      'profile/access_token': JSON.stringify(token),
      'persist/slug': JSON.stringify(slug),
      'persist/client_env': JSON.stringify(region),
      ...languageOf(locale),
    });
  }

  /** Lets the client start with the storage of an earlier release. */
  async updateFromEarlierRelease(target: Page, role: Role, others: Record<string, string>) {
    const { token, slug, region } = await this.openSession(role);
    await keep(target, { '@token': token, '@slug': slug, '@client_env': region, ...others });
  }

  /** Lets the client start in a language, signed out. */
  speak = (target: Page | BrowserContext, locale: 'en' | 'ar') => keep(target, languageOf(locale));

  /** Lets the client start with the redesign switched off. */
  showFirstGeneration = (target: Page | BrowserContext) =>
    keep(target, {
      'storePersist/redesign-switch': JSON.stringify(
        JSON.stringify({ state: { isRedesignEnabled: false }, version: 0 }),
      ),
    });

  /**
   * Moves the clocks of the service and the open page forward. The journey's plan has to set `now`.
   */
  async passTime(page: Page, minutes: number) {
    const now = await page.evaluate(() => Date.now());
    await this.patch({ now: now + minutes * 60_000 });
    await page.clock.fastForward(minutes * 60_000);
  }
}

type ListedRow = { request_type: string; request: { id: number }; employee: { id: number } };
type CallOptions = { token?: string; body?: object; method?: string };

/**
 * Sends a request to a world. Node doesn't resolve the worlds' host names, and its `fetch` can't
 * set the `Host` header.
 */
function callService(host: string, path: string, options: CallOptions = {}) {
  const { token, body, method = body ? 'POST' : 'GET' } = options;
  return new Promise<Record<string, unknown>>((resolve, reject) => {
    const call = request(`http://${HOST}${path}`, {
      method,
      headers: { host, ...(token && { 'access-token': token }) },
    });
    call.on('response', async (answer) =>
      resolve(((await json(answer)) as { data?: Record<string, unknown> }).data ?? {}),
    );
    call.on('error', reject);
    call.end(body && JSON.stringify(body));
  });
}

const languageOf = (locale: 'en' | 'ar') => ({
  'persist/locale': JSON.stringify(locale),
  direction: locale === 'ar' ? 'rtl' : 'ltr',
});

/** Fills the browser's storage before the first page loads, and never again. */
const keep = (target: Page | BrowserContext, items: Record<string, string>) =>
  target.addInitScript((entries) => {
    // Frames have no access to the storage.
    if (window !== window.top) return;
    const mark = `kept ${Object.keys(entries)}`;
    if (sessionStorage.getItem(mark)) return;
    sessionStorage.setItem(mark, 'yes');
    for (const [name, value] of Object.entries(entries)) localStorage.setItem(name, value);
  }, items);

type Fixtures = {
  /** Initial state of the journey's world. */
  plan: WorldPlan;
  world: JourneyWorld;
  withoutFaults: undefined;
};

/** Every journey has a world of its own and fails on calls that the service doesn't know. */
export const test = base.extend<Fixtures>({
  plan: [{}, { option: true }],
  world: async ({ plan }, use, info) => {
    const world = new JourneyWorld(`j-${info.testId.slice(-20)}-${info.repeatEachIndex}`);
    await world.create(plan);
    await use(world);
  },
  baseURL: async ({ world }, use) => use(world.address),
  withoutFaults: [
    async ({ browser, page, plan, world }, use) => {
      if (plan.now !== undefined) await page.clock.install({ time: plan.now });
      const errors: string[] = [];
      page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
      await use(undefined);
      // Clients in other browser contexts would go on running during the worker's next journeys.
      const others = browser.contexts().filter((context) => context !== page.context());
      await Promise.all(others.map((context) => context.close()));
      const problems = (await world.calls())
        .filter(({ problem }) => problem)
        .map(({ method, path, problem }) => `${method} ${path}: ${problem}`);
      expect(problems, 'calls that the service refuses to understand').toEqual([]);
      expect(errors, 'errors in the page').toEqual([]);
    },
    { auto: true },
  ],
});
