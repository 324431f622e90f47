/*
 * Drives the service in memory through `openWorld` and checks sign-in, password reset and the
 * control calls that inspect or change a world. Each test opens its own world, so passwords used
 * up, sessions ended or answers prepared in one can't affect another. Tests mostly act through
 * `call` or `signIn`, then look at the answer or ask `control` what was recorded.
 */
import { describe, expect, it } from 'vitest';
import { openWorld } from '../testing/inMemory.ts';

describe('signing in', () => {
  it.each([
    ['employee', 200, { data: { access_token: expect.any(String) } }],
    ['secondFactor', 200, { data: { two_factor_required: true } }],
    ['expiredPassword', 200, { data: { password_reset_token: expect.any(String) } }],
    ['suspended', 200, { data: { suspended_token: expect.any(String) } }],
    ['forcedPassword', 403, { required_change_password: true }],
    ['challenged', 409, { policies: { is_google_captcha_enabled: true } }],
    ['blockedDevice', 401, { error: 'device_binding_restriction' }],
  ])('of %s answers %i', async (role, status, body) => {
    const { people, call } = await openWorld();
    // A role that the scenario lacks fails the test here, instead of sending undefined
    // credentials.
    const { login, password, slug } = people[role] ?? expect.fail();
    const answer = await call(`/sessions?slug=${slug}`, 'POST', {
      body: { login, password, slug, type: 'android' },
    });
    expect(answer).toMatchObject({ status, body });
    // `toMatchObject` ignores extra fields, so a token handed out beside the expected ones would
    // go unnoticed without this line.
    if (role !== 'employee') expect(answer.body.data?.access_token).toBeUndefined();
  });

  it('counts wrong passwords down, in the reader’s language', async () => {
    const { people, call } = await openWorld();
    const body = { ...people.lastAttempt, password: 'wrong', type: 'android' };
    const first = await call('/sessions?slug=wahat', 'POST', { body, locale: 'ar' });
    // For this person a single wrong password already brings the remaining attempts to 0.
    expect(first).toMatchObject({ status: 400, body: { policies: { attempts: 0 } } });
    expect(first.body.error).toMatch(/كلمة المرور/);
  });

  it('is over after signing out', async () => {
    const employee = await (await openWorld()).signIn('employee');
    expect((await employee.call('/sessions/employee')).status).toBe(200);
    await employee.call('/sessions', 'DELETE');
    expect((await employee.call('/sessions/employee')).status).toBe(401);
  });

  it('is valid in one region only', async () => {
    const world = await openWorld();
    // The region given at sign-in becomes the default of the person's later calls, so the next
    // call goes to `oci` without saying so.
    const employee = await world.signIn('secondRegion', { region: 'oci' });
    expect((await employee.call('/sessions/employee')).status).toBe(200);
    // Same token, other region: `requireSession` compares the region of the session's company with
    // that of the call and answers 401.
    const elsewhere = await employee.call('/sessions/employee', 'GET', undefined, {
      region: 'aws',
    });
    expect(elsewhere.status).toBe(401);
  });
});

it('the code for a forgotten password works only once', async () => {
  const { people, call, control, signIn } = await openWorld();
  const reset = `/passwords/reset_password_with_otp?slug=wahat&email=${people.employee?.login}`;
  await call(reset, 'POST');
  // The code is known only from the letter that the first call put in the outbox.
  const [letter] = await control('GET', '/outbox');
  const chosen = `${reset}&otp_code=${letter.code}&password=new-pass-1&password_confirmation=new-pass-1`;
  expect(await call(chosen, 'POST')).toMatchObject({ status: 200, body: { success: true } });
  // Exactly the same call again: only the used code can make the difference.
  expect((await call(chosen, 'POST')).status).toBe(400);
  // `signIn` still uses the password from when the world was opened, so its failure shows that the
  // new one has replaced it.
  await expect(signIn('employee')).rejects.toThrow();
});

describe('control calls', () => {
  it('list every call and its problem', async () => {
    const world = await openWorld();
    // The recorded query keeps the name as it arrived, brackets included, and `[]` makes even a
    // single value a list.
    await world.call('/nowhere?filter[status][]=Pending');
    await world.call('/sessions?slug=wahat', 'POST', { body: { login: 'x' } });
    // Relies on the list being in order of arrival.
    const [unknown, incomplete] = await world.control('GET', '/calls');
    expect(unknown).toMatchObject({
      method: 'GET',
      path: '/nowhere',
      query: { 'filter[status][]': ['Pending'] },
      status: 404,
      problem: 'Unknown address',
    });
    expect(incomplete).toMatchObject({ status: 400, problem: expect.stringContaining('password') });
  });

  it('report a client that reads the same data without end', async () => {
    const { signIn, control } = await openWorld();
    const { call } = await signIn('employee');
    // The reads go out together to stay within the 5 seconds that `findLoop` looks back.
    const read = (page: string, times: number) =>
      Promise.all(Array.from({ length: times }, () => call(`/sessions/employee?page=${page}`)));
    // The query is part of the counted address, so the pages count separately: 40 reads of page 1
    // stay just within the limit, and the 41st of page 2 exceeds it.
    await read('1', 40);
    await read('2', 41);
    const calls = (await control('GET', '/calls')) as { query: object; problem?: string }[];
    // Comparing with a list of one also proves that the problem is noted on a single call and not
    // on each later one.
    expect(calls.filter(({ problem }) => problem?.includes('40 times'))).toEqual([
      expect.objectContaining({ query: expect.objectContaining({ page: '2' }) }),
    ]);
  });

  it('give prepared answers as often as asked, then the real ones', async () => {
    const world = await openWorld();
    const employee = await world.signIn('employee');
    const answer = {
      method: 'GET',
      path: '/sessions/*',
      times: 2,
      status: 503,
      body: { error: 'x' },
    };
    await world.control('POST', '/answers', answer);
    const statuses = [];
    // One after the other, because the order of the statuses matters: two prepared answers, then
    // the service's own.
    for (let i = 0; i < 3; i += 1)
      statuses.push((await employee.call('/sessions/employee')).status);
    expect(statuses).toEqual([503, 503, 200]);
  });

  it('change only their own world', async () => {
    const country = { code: 'KW' };
    // Changed first and then left alone: if worlds shared the company's record, the second world
    // would show KW below.
    await openWorld({ set: { companies: { wahat: { country } } } });
    const employee = await (await openWorld()).signIn('employee');
    const { body } = await employee.call('/sessions/employee');
    expect(body.data.employee.entity_country_code).toBe('SA');
  });

  it('refuse changes of what does not exist', async () => {
    const world = await openWorld();
    // The misspelt field is intended; the error must name it, so that a typo in a plan can't pass
    // silently.
    const change = { set: { people: { employee: { account: { pasword: 'x' } } } } };
    await expect(world.control('PATCH', '', change)).rejects.toThrow('pasword');
  });
});
