/*
 * Journeys in which an employee files something by phone: a punch, a leave and a correction of a
 * punch. Both groups pin the clock through the plan, because the dates on screen and in the
 * requests depend on it. A journey first works through the form, then compares what the service
 * received.
 */
import { expect, test } from './phoneTest.ts';

test.describe('a morning at the office', () => {
  test.use({ plan: { now: '2026-03-10T08:55:00+03:00' } });

  test('a punch is recorded', async ({ openPhone, world }) => {
    const phone = await openPhone({ role: 'employee' });
    await phone.press('Punch in');
    await phone.sees('Punch recorded successfully');
    expect(await world.calls({ method: 'POST', path: '/geofencing_logs' })).toHaveLength(1);
  });

  test('a leave of three days is filed', async ({ openPhone, world }) => {
    const phone = await openPhone({ role: 'employee' });
    await phone.press('New request');
    await phone.press('Leave');
    await phone.press(/^Leave type/);
    await phone.press(/^Annual/);
    await phone.press('Select a range');
    await phone.press(/^Leave starts on/);
    // The space before the day keeps the pattern from matching inside a longer number.
    await phone.press(/ 16 March/);
    await phone.press(/ 18 March/);
    // Both ends count: 16, 17 and 18 March make three days.
    await phone.sees('3 Days');
    await phone.press('Submit');
    await phone.sees('Your leave request was sent.');
    await phone.press('OK');
    await phone.sees(/16 Mar - 18 Mar, 2026/);
    const [filed] = await world.calls({ method: 'POST', path: '/leave_requests' });
    expect(filed?.body).toMatchObject({ leave_request: { from: '2026-03-16', to: '2026-03-18' } });
  });
});

test.describe('a night shift', () => {
  // The shift of 8 March ends at 06:00 on 9 March, so the punch at 06:21 AM belongs to the next
  // calendar day. The request must therefore carry 09 March, although the correction is opened for
  // 2026-03-08.
  const shifts = [{ start: '22:00', end: '06:00' }];
  test.use({
    plan: { now: '2026-03-10T10:00:00+03:00', set: { punching: { employee: { shifts } } } },
  });

  test('the clock-out of a night shift can be corrected to a punch of the next morning', async ({
    openPhone,
    world,
  }) => {
    const phone = await openPhone({ role: 'employee' });
    await phone.openScreen('RequestSubmissionScreen', {
      request_type: 'correction',
      correctionRequestData: { date: '2026-03-08' },
    });
    await phone.press('Recorded clock-out time');
    await phone.press(/^Tap to propose correction/);
    await phone.press('Select from existing punches');
    await phone.press(/^06:21 AM/);
    await phone.press('Submit');
    await phone.sees('Next day');
    await phone.press(/^Select reason/);
    await phone.press('Forgot to punch');
    await phone.press('Submit');
    // Polling gives the request time to arrive. Until then at(-1) is undefined and the comparison
    // simply runs again.
    await expect
      .poll(
        async () =>
          (await world.calls({ method: 'POST', path: '/missing_punch_requests' })).at(-1)?.body,
      )
      .toMatchObject({ missing_punch_request: { out_time: '09 March, 2026 06:21 AM' } });
  });
});
