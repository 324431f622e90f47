/*
 * Gives tests a service without a network and three ways to use it: `control` manages the world,
 * `call` sends a client's request, and `signIn` returns a `call` bound to a person's token. All of
 * them go through `send`, which turns bodies into JSON and expects JSON back. The world is created
 * before anything is returned.
 */
import { createService } from '../service/createService.ts';
import type { Changes } from '../world/changes.ts';
import { SERVICES } from '../world/regions.ts';
import type { Credentials } from '../world/World.ts';

type CallOptions = {
  body?: unknown;
  locale?: 'en' | 'ar';
  region?: 'aws' | 'oci';
  service?: keyof typeof SERVICES;
};
type Answer = { status: number; body: ReturnType<typeof JSON.parse> };

/** A world of its own, driven through the service's addresses without a network. */
export async function openWorld(plan: { now?: string; set?: Changes; scenario?: string } = {}) {
  // A new service for each call, so every opened world can be named "test" without clashing.
  const service = createService({ client: { folder: 'nowhere' } });
  const send = async (url: string, method: string, body?: unknown, headers = {}) => {
    const answer = await service.request(url, {
      method,
      headers: { host: 'test.localhost', ...headers },
      ...(body === undefined ? {} : { body: JSON.stringify(body) }),
    });
    return { status: answer.status, body: await answer.json() } as Answer;
  };
  const control = async (method: string, path = '', body?: unknown) => {
    const answer = await send(`http://127.0.0.1/sandbox/worlds/test${path}`, method, body);
    // Unlike `call`, which returns refusals for the test to examine, this throws on anything but
    // 200.
    if (answer.status !== 200) throw new Error(answer.body.error);
    return answer.body;
  };
  const world = await control('POST', '', plan);

  const call = (
    path: string,
    method = 'GET',
    { body, locale, region = 'aws', service = 'api' }: CallOptions = {},
    token = '',
  ) =>
    send(`http://test.localhost/${region}/${SERVICES[service]}${path}`, method, body, {
      'access-token': token,
      locale: locale ?? 'en',
    });

  return {
    people: world.people as Record<string, Credentials>,
    control,
    call,
    /** Signs somebody in; the result makes calls as that person. */
    async signIn(role: string, options: CallOptions = {}) {
      const { login, password, slug, id } = world.people[role];
      const body = { login, password, slug, type: 'android' };
      const answer = await call(`/sessions?slug=${slug}`, 'POST', { ...options, body });
      const token: string = answer.body.data?.access_token;
      // Some sign-ins answer 200 without an access token, such as one that needs a second factor,
      // so the token is checked and not the status.
      if (!token) throw new Error(`${role} can't sign in: ${JSON.stringify(answer.body)}`);
      return {
        id: id as number,
        // Later options win over those of the sign-in: after signing in with `oci`, `{ region:
        // 'aws' }` moves just that call. The `body` argument overrides both.
        call: (path: string, method = 'GET', body?: unknown, more: CallOptions = {}) =>
          call(path, method, { ...options, ...more, body }, token),
      };
    },
  };
}
