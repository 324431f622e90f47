/*
 * Tests the session from the dispatched thunks down to `fetch`, with the real store, storage and
 * interceptor. Only the build settings, `fetch` and the alerts are replaced. A test puts its
 * responses into `replies`, dispatches a thunk and then checks the state, the stored token, the
 * requests in `calls` or the alerts in `texts()`. Store and storage are shared by all tests, so
 * `beforeEach` signs out and empties the records. Where timing matters, a reply is a promise that
 * the test resolves later.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { useDeviceBindingStore } from '@/core/device/useDeviceBindingStore';
import { apiGet } from '@/core/http/handleApi';
import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import { getStorage } from '@/core/storage/getStorage';
import { dedupedInitializeMigratedStorage } from '@/core/storage/migratedStorage';
import { initI18n } from '@/i18n/i18n';
import { alerts } from '@/platform/alerts';
import { store } from '../store';
import { getAssociatedCompaniesUsingEmail, validateCompany } from './companyActions';
import { getUser } from './getUser';
import { logOut } from './logOut';
import { changeNewPassword, createNewPassword, resetPasswordWithOtp } from './passwordActions';
import { getEmployeeNationality } from './profileActions';
import { setUpInterceptor } from './setUpInterceptor';
import { signIn } from './signInActions';
import { signOut } from './signOut';

// Two addresses give two regions. The lookups ask one.test first and two.test second, and the
// expectations about the last failure depend on this order.
vi.mock('@/platform/buildSettings', () => ({
  buildSettings: {
    ENV: 'production',
    BASE_URL: 'https://one.test',
    OCI_BASE_URL: 'https://two.test/mobile/v2',
  },
}));

/**
 * An omitted status means 200 and an omitted body means an empty object.
 */
type Reply = { status?: number; body?: unknown };
/**
 * Responses by "METHOD path", optionally with an origin before it. An error stands for a missing
 * response.
 */
let replies: Record<string, Reply | Error | Promise<Reply>> = {};
/**
 * Requests in the order in which they were sent, as "origin METHOD path".
 */
const calls: string[] = [];

vi.stubGlobal('fetch', async (address: string, init: RequestInit) => {
  const { origin, pathname } = new URL(address);
  const call = `${init.method} ${pathname.replace('/mobile/v2', '')}`;
  calls.push(`${origin} ${call}`);
  // A key with an origin takes precedence over one without. The lookup happens when the request is
  // sent, so a test has to set its reply before that. A request without a reply gets status 200
  // and an empty object instead of failing.
  const reply = (await (replies[`${origin} ${call}`] ?? replies[call])) ?? {};
  if (reply instanceof Error) throw reply;
  const { status = 200, body = {} } = reply;
  return new Response(JSON.stringify(body), { status });
});

const said = vi.spyOn(alerts, 'alert').mockImplementation(() => {});
/**
 * An alert with a title and a message counts by its message, one with just a title by the title.
 */
const texts = () => said.mock.calls.map(([title, message]) => message || title);

const CREDENTIALS = { login: 'a@b.co', password: 'x', slug: 'acme', type: 'android' } as const;
const EMPLOYEE = { body: { data: { employee: { id: 7 }, hide_announcement: true } } };
const session = () => store.getState().authUser;

/**
 * Both replies stay in place afterwards, so a test that needs a different answer replaces them
 * after this call.
 */
async function enter() {
  replies['POST /sessions'] = { body: { data: { access_token: 'token' } } };
  replies['GET /sessions/employee'] = EMPLOYEE;
  await store.dispatch(signIn(CREDENTIALS));
}

beforeEach(async () => {
  await dedupedInitializeMigratedStorage();
  setUpInterceptor(store);
  replies = {};
  // With `deleteSession: false`, signing out sends no DELETE request and shows no alert, but still
  // resets the store and deletes the tokens. The records are cleared after it, so that nothing
  // from the preparation counts.
  await store.dispatch(logOut({ deleteSession: false }));
  calls.length = 0;
  said.mockClear();
});

test('a correct password signs the person in', async () => {
  await enter();
  expect(session()).toMatchObject({ isLoggedIn: true, fetching: false, employee: { id: 7 } });
  expect(getStorage()).toMatchObject({ accessToken: 'token', slug: 'acme' });
  expect(texts()).toEqual([]);
});

// The sign-in waits for two responses in turn, and it can be overtaken during either of them.
test.each(['POST /sessions', 'GET /sessions/employee'])(
  'a sign-in that was overtaken while waiting for %s leaves no session behind',
  async (call) => {
    replies['POST /sessions'] = { body: { data: { access_token: 'token' } } };
    const { promise, resolve: answerLate } = Promise.withResolvers<Reply>();
    // Has to be read before the reply is replaced by the promise. For `POST /sessions` it is the
    // token set above; for the employee nothing is set yet, so `EMPLOYEE` is used.
    const answer = replies[call] ?? EMPLOYEE;
    replies[call] = promise;
    const late = store.dispatch(signIn(CREDENTIALS));
    // The request must be on its way before the next attempt starts. Otherwise the test would not
    // cover a response that arrives late.
    await vi.waitFor(() => expect(calls).toContain(`https://one.test ${call}`));

    replies['POST /sessions/validate_company'] = { body: { data: { slug: 'other' } } };
    // Starts a new attempt through `runAttempt`, which aborts the signal of the sign-in.
    await store.dispatch(validateCompany({ company_name: 'other' }));
    answerLate(answer as Reply);
    await late;
    // The slug comes from the newer attempt, so the late response has neither stored its token nor
    // brought back `acme`.
    expect(getStorage()).toMatchObject({ accessToken: undefined, slug: 'other' });
    expect(session()).toMatchObject({ isLoggedIn: false, fetching: false });
    expect(texts()).toEqual([]);
  },
);

// The columns are the case, the reply to `POST /sessions`, the expected alerts and whether a code
// has to be entered. The suspended account is special: its reply has status 200 and contains an
// access token, which still must not be stored.
test.each<[string, Reply, string[], isCodeWanted?: boolean]>([
  ['a wrong password', { status: 400, body: { error: 'Wrong password' } }, ['Wrong password']],
  ['a broken service', { status: 500 }, ['Something went wrong']],
  ['a password to change', { status: 403, body: { required_change_password: true } }, []],
  ['a challenge', { status: 409, body: { policies: { is_google_captcha_enabled: true } } }, []],
  [
    'a suspended account',
    { body: { message: 'Ask HR', data: { suspended_token: 's', access_token: 'token' } } },
    ['Ask HR'],
  ],
  ['a blocked device', { status: 401, body: { error: 'device_binding_restriction' } }, []],
  ['a code to enter', { body: { data: { two_factor_required: true } } }, [], true],
])(
  'a sign-in that ends with %s starts no session and shows only the expected alerts',
  async (_, reply, expected, isCodeWanted = false) => {
    replies['POST /sessions'] = reply;
    await store.dispatch(signIn(CREDENTIALS));
    expect(session()).toMatchObject({ isLoggedIn: false, fetching: false });
    expect(getStorage().accessToken).toBeUndefined();
    expect(texts()).toEqual(expected);
    // Without a demand for a code, the field is null after a rejected sign-in, because the pending
    // action has set it so. After a fulfilled one it may be undefined.
    expect(session().two_factor_required ?? false).toBe(isCodeWanted);
  },
);

const PASSWORDS = { password: 'new', password_confirmation: 'new' };
const login = 'a@b.co';
// The rows hold functions, so that the request isn't sent before its reply has been set in the
// test.
test.each([
  [
    'because the old one has expired',
    'POST /passwords/change_password',
    () =>
      store.dispatch(changeNewPassword({ ...PASSWORDS, login, old_password: 'x', slug: 'acme' })),
  ],
  [
    'by link',
    'PUT /passwords/token',
    () => store.dispatch(createNewPassword({ token: 'token', slug: 'acme', employee: PASSWORDS })),
  ],
  [
    'by code',
    'POST /passwords/reset_password_with_otp',
    () => store.dispatch(resetPasswordWithOtp({ ...PASSWORDS, email: login, otp_code: '123456' })),
  ],
])('a password set %s may be valid although no response arrived', async (_, call, set) => {
  // `fetch` rejects with a `TypeError` when no response arrives.
  replies[call] = new TypeError('Failed to fetch');
  // A dispatched thunk resolves even when it fails, and carries the failure in `error`.
  const { error } = (await set()) as { error: Error };
  expect(error.message).toContain('Your new password may already be set');
  // After a reset by code no alert appears, so the calling screen has to show the message. The
  // other two show it as an alert.
  expect(texts()).toEqual(call.includes('otp') ? [] : [error.message]);
});

// The password has been accepted here and a token issued; what fails is loading the employee. Two
// requests belong to one sign-in, so the failure could easily be reported twice. The empty
// response has status 200, but `getUser` rejects it because the employee is missing.
test.each<[string, Reply, string[]]>([
  ['a broken service', { status: 500, body: { error: 'Try later' } }, ['Try later']],
  ['an expired session', { status: 401 }, ['Your session has ended. Please sign in again.']],
  ['a refusal', { status: 403, body: { error: 'Not you' } }, ['Not you']],
  ['a blocked device', { status: 401, body: { error: 'device_binding_restriction' } }, []],
  ['an empty response', { body: { data: {} } }, ['Something went wrong']],
])('after a correct password, the error of %s is shown once', async (_, reply, expected) => {
  replies['POST /sessions'] = { body: { data: { access_token: 'token' } } };
  replies['GET /sessions/employee'] = reply;
  await store.dispatch(signIn(CREDENTIALS));
  expect(texts()).toEqual(expected);
});

test.each([
  ['a broken service keeps the session', 500, 'token'],
  ['an expired session ends it', 401, undefined],
])(
  'while somebody is signed in, after the password was entered again, %s',
  async (_, status, kept) => {
    // The first session has the token "token" and the second sign-in receives "newer". After
    // status 500 the stored token must be the first one again, while status 401 leaves none.
    await enter();
    replies['POST /sessions'] = { body: { data: { access_token: 'newer' } } };
    replies['GET /sessions/employee'] = { status };
    await store.dispatch(signIn(CREDENTIALS));
    // `kept` also tells whether the person is still signed in: without a token there is no
    // session.
    expect(session().isLoggedIn).toBe(kept !== undefined);
    expect(getStorage().accessToken).toBe(kept);
  },
);

test('a response without an employee keeps the signed-in one', async () => {
  await enter();
  // `getUser` throws for this body, so the reducer runs just its rejected matcher, which ends the
  // progress and leaves the employee alone.
  replies['GET /sessions/employee'] = { body: {} };
  await store.dispatch(getUser());
  expect(session()).toMatchObject({ isLoggedIn: true, fetching: false, employee: { id: 7 } });
});

// Fills the places that hold data of the person or the company: the slice, the storage, the query
// cache and the store of the device block. A request that is still open during the sign-out is
// added, because its answer could write data back.
test('signing out deletes all data of the person except the company', async () => {
  replies['POST /sessions/validate_company'] = { body: { data: { slug: 'acme', logo: 'l' } } };
  await store.dispatch(validateCompany({ company_name: 'acme' }));
  await enter();
  queryClient.setQueryData(QueryKeys.finance.currencies(), []);
  useDeviceBindingStore.getState().setDeviceBindingSheet({ show: true });
  let answerLate: (reply: Reply) => void = () => {};
  replies['GET /attendance/employees/brief'] = new Promise((resolve) => {
    answerLate = resolve;
  });
  // Not awaited, since its response is to arrive after the sign-out.
  const late = store.dispatch(getEmployeeNationality({ userId: 7 }));

  await store.dispatch(logOut());
  answerLate({ body: { data: [{ nationality: 'Saudi' }] } });
  await late;

  expect(calls).toContain('https://one.test DELETE /sessions');
  // The nationality stays null although the late answer contained one, and the logo shows that the
  // company has survived the reset.
  expect(session()).toMatchObject({ isLoggedIn: false, nationality: null, company: { logo: 'l' } });
  expect(session().employee).toBeUndefined();
  expect(getStorage()).toMatchObject({ accessToken: undefined, slug: 'acme' });
  expect(queryClient.getQueryCache().getAll()).toEqual([]);
  expect(useDeviceBindingStore.getState().showDeviceBindingSheet).toBe(false);
});

// The path matters as well as the status: the same 403 shows an alert for `/x` but none for the
// geofencing logs, whose caller handles it. For 422, the presence of field errors decides too.
test.each<[string, string, Reply, { isLoggedIn: boolean; said: string[] }]>([
  [
    'an expired session signs the person out and shows an alert',
    '/x',
    { status: 401 },
    { isLoggedIn: false, said: ['Your session has ended. Please sign in again.'] },
  ],
  [
    'the message of a refused request is shown',
    '/x',
    { status: 403, body: { error: 'Not you' } },
    { isLoggedIn: true, said: ['Not you'] },
  ],
  [
    'a refused punch is left to the caller',
    '/attendance/geofencing_logs',
    { status: 403 },
    { isLoggedIn: true, said: [] },
  ],
  [
    'the message of an invalid request without field errors is shown',
    '/x',
    { status: 422, body: { error: 'Expired' } },
    { isLoggedIn: true, said: ['Expired'] },
  ],
  [
    'field errors are left to the caller',
    '/x',
    { status: 422, body: { errors: { name: ['missing'] } } },
    { isLoggedIn: true, said: [] },
  ],
  [
    'an invalid company lookup is left to the caller',
    '/company_subdomains',
    { status: 422, body: { error: 'Unknown' } },
    { isLoggedIn: true, said: [] },
  ],
])('%s', async (_, path, reply, expected) => {
  await enter();
  replies[`GET ${path}`] = reply;
  // The request is meant to fail. The rejection is swallowed because just the session and the
  // alerts are compared.
  await apiGet(path).catch(() => undefined);
  expect({ isLoggedIn: session().isLoggedIn, said: texts() }).toEqual(expected);
});

// The status is 401, as for an expired session, so the error code in the body has to make the
// difference.
test('a blocked device blocks the app but does not end the session', async () => {
  await enter();
  const body = { error: 'device_binding_restriction', block_type: 'pending_device' };
  replies['GET /x'] = { status: 401, body };
  await apiGet('/x').catch(() => undefined);
  expect(session().isLoggedIn).toBe(true);
  expect(useDeviceBindingStore.getState()).toMatchObject({
    requestBlocked: true,
    blockScope: 'blockAppUsage',
    blockType: 'pending_device',
  });
});

test('signing out of a blocked device leads to the sign-in, whatever is refused meanwhile', async () => {
  await enter();
  const refused = { status: 401, body: { error: 'device_binding_restriction' } };
  const isBlocked = () => useDeviceBindingStore.getState().requestBlocked;
  replies['GET /x'] = refused;
  replies['DELETE /sessions'] = refused;
  // This first refusal sets the block before the sign-out begins.
  await apiGet('/x').catch(() => undefined);
  let refuse: (reply: Reply) => void = () => {};
  // The second refusal is held back until the sign-out has finished, to check that it can't set
  // the block again.
  replies['GET /x'] = new Promise((resolve) => {
    refuse = resolve;
  });
  const late = apiGet('/x').catch(() => undefined);

  // The home screen must not start in between.
  const isHomeOpen: boolean[] = [];
  // Called at each change of either store. It would record true if the block were lifted while the
  // person still counts as signed in. `forgetWithScreens` prevents this by passing the action to
  // the store first and resetting the block afterwards.
  const look = () => isHomeOpen.push(session().isLoggedIn && !isBlocked());
  const stops = [store.subscribe(look), useDeviceBindingStore.subscribe(look)];
  await store.dispatch(logOut());
  // Ends the observation before the late refusal arrives.
  for (const stop of stops) stop();
  expect(isHomeOpen).not.toContain(true);
  expect(isBlocked()).toBe(false);
  refuse(refused);
  await late;
  expect(isBlocked()).toBe(false);
});

// Uses `signOut` instead of `logOut`, because that is what unregisters the device from push
// messages. None of these refusals may add an alert to the farewell.
test.each([401, 403, 422])(
  'a push token that the service refuses to delete (%i) is no matter for who signs out',
  async (status) => {
    await enter();
    // The stored token becomes the last part of the path in the DELETE request below.
    getStorage().fcmToken = 'device';
    replies['DELETE /employee_registration_tokens/device'] = { status, body: { error: 'No' } };
    await store.dispatch(signOut());
    expect(texts()).toEqual(['Logout Successfully']);
  },
);

test('a person who signs out gets no alert about an expired session', async () => {
  await enter();
  let endAtService: (reply: Reply) => void = () => {};
  // Holds the sign-out open, so that the refusal of `/x` arrives while `isLoggingOut` returns
  // true.
  replies['DELETE /sessions'] = new Promise((resolve) => {
    endAtService = resolve;
  });
  replies['GET /x'] = { status: 401 };
  const leaving = store.dispatch(logOut());
  await apiGet('/x').catch(() => undefined);
  endAtService({});
  await leaving;
  expect(texts()).toEqual(['Logout Successfully']);
});

test('an expired token of an earlier session does not end the current one', async () => {
  await enter();
  let refuse: (reply: Reply) => void = () => {};
  replies['GET /x'] = new Promise((resolve) => {
    refuse = resolve;
  });
  // The failure is returned as a value, so that its fields can be checked below.
  const late = apiGet('/x').catch((failure) => failure);
  // The request has to leave with the old token before the new one is stored. Otherwise its
  // refusal would concern the current session.
  await vi.waitFor(() => expect(calls).toContain('https://one.test GET /x'));
  getStorage().setTokens('newer');
  refuse({ status: 401 });
  // No alert has been shown for this failure.
  expect(await late).toMatchObject({ status: 401, isSaid: false });
  expect(session().isLoggedIn).toBe(true);
});

// `one` and `two` are the replies of the two regions, followed by the expected text and status.
// The status is passed on when all regions agree: 404 and 404 give 404, but 404 and an answer
// without data give two different entries and therefore none. In the last row, the 503 counts as a
// missing response, so "Two" is dropped and the general text appears.
test.each<[string, Record<string, Reply>, string, number?]>([
  [
    'the last region that failed',
    { one: { status: 404, body: { error: 'One' } }, two: { status: 404, body: { error: 'Two' } } },
    'Two',
    404,
  ],
  ['the client when no region has explained it', { one: {}, two: {} }, 'Something went wrong'],
  ['the only region that failed', { one: { status: 404, body: { error: 'One' } }, two: {} }, 'One'],
  [
    'the region that did not respond',
    { one: { status: 503 }, two: { status: 404, body: { error: 'Two' } } },
    'Something went wrong',
  ],
])('an unknown company: the error of %s', async (_, { one = {}, two = {} }, expected, status) => {
  replies['https://one.test POST /sessions/validate_company'] = one;
  replies['https://two.test POST /sessions/validate_company'] = two;
  const outcome = await store.dispatch(validateCompany({ company_name: 'nobody' }));
  expect(outcome.payload).toBe(expected);
  expect(outcome.meta).toHaveProperty('status', status);
  expect(texts()).toEqual([expected]);
});

// Both regions have to answer 404, since the client's own text is used just for this common
// status.
test('in the Arabic client, the error for an unknown company is Arabic', async () => {
  const unknown = { status: 404, body: { error: 'No such company' } };
  replies['https://one.test POST /sessions/validate_company'] = unknown;
  replies['https://two.test POST /sessions/validate_company'] = unknown;
  await initI18n('ar');
  await store.dispatch(validateCompany({ company_name: 'nobody' }));
  // The language is shared with the following tests, which expect English texts.
  await initI18n('en');
  expect(texts()).toEqual(['لا توجد شركة بهذا الاسم.']);
});

test('a person is not reported as unknown while one region has not responded', async () => {
  const unknown = { status: 422, body: { error: 'Unknown' } };
  replies['https://one.test POST /company_subdomains'] = unknown;
  replies['https://two.test POST /company_subdomains'] = { status: 503 };
  const lookUp = () => store.dispatch(getAssociatedCompaniesUsingEmail({ email: 'a@b.co' }));
  // Although the first region has a text, the failure of the silent region is chosen, and it has
  // no message.
  expect(await lookUp()).toMatchObject({ error: { message: '', status: 503 } });
  replies['https://two.test POST /company_subdomains'] = unknown;
  // Now both regions have answered, so "Unknown" explains the result.
  expect(await lookUp()).toMatchObject({ error: { message: 'Unknown' } });
});

test('a lookup code is sent only to the region that found the person', async () => {
  replies['https://one.test POST /company_subdomains'] = { status: 422, body: { error: 'No' } };
  // `success: false` means that no code was sent; the lookup itself succeeded.
  replies['https://two.test POST /company_subdomains'] = { body: { success: false, data: {} } };
  await store.dispatch(getAssociatedCompaniesUsingEmail({ email: 'a@b.co' }));
  // A lookup alone must not switch the region, because the person may go back and sign in to their
  // former company.
  expect(getStorage().clientEnv).not.toBe('oci');
  // Drops the two requests of the first lookup, so that just the one with the code is compared.
  calls.length = 0;
  // With a code, the thunk skips the loop over the regions and asks the one remembered in
  // `lookupRegion`.
  await store.dispatch(getAssociatedCompaniesUsingEmail({ email: 'a@b.co', otp_code: '123456' }));
  expect(calls).toEqual(['https://two.test POST /company_subdomains']);
});
