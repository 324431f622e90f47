/*
 * Files a team's requests and moves them to different states: pending, granted, returned,
 * rejected, or with a cancellation asked for. Each action runs inside hoursAgo, which places it in
 * the past, and a decision always gets a smaller number than the filing it follows. Leaves come
 * first, then attendance requests, then the samples of the other kinds. The dates in the facts are
 * counted from the real today, outside those calls.
 */
import { findShift, today } from '../world/attendance.ts';
import { measure } from '../world/attendanceRecords.ts';
import type { CorrectionFacts } from '../world/attendanceRequests/corrections.ts';
import type { ExcuseFacts } from '../world/attendanceRequests/excuses.ts';
import type { OvertimeFacts } from '../world/attendanceRequests/overtime.ts';
import { hoursAgo } from '../world/clock.ts';
import { addDays, type Day, instantOf } from '../world/days.ts';
import { storeFile } from '../world/files.ts';
import { leaveAccountOf } from '../world/leaves/balances.ts';
import { type LeaveFacts, NO_EXTRAS } from '../world/leaves/LeaveFacts.ts';
import { countDays } from '../world/leaves/leavePreview.ts';
import { makePdf } from '../world/pdf.ts';
import { getPerson, type Person } from '../world/people.ts';
import { askToCancel, pass, reject, returnForCorrection } from '../world/requests/decisions.ts';
import { fileRequest } from '../world/requests/fileRequest.ts';
import type { ResumptionFacts } from '../world/requests/kinds/leaveResumption.ts';
import { currentStep } from '../world/requests/requestStore.ts';
import type { ServiceRequest } from '../world/requests/ServiceRequest.ts';
import type { World } from '../world/World.ts';
import { type Written, words } from '../world/words.ts';
import { plainSamples } from './plainSamples.ts';

/**
 * The people whom the seeding needs by role. The colleagues are a plain list whose length is not
 * guaranteed, so the code that uses them has to cope with a short one.
 */
export type Team = Record<
  'employee' | 'manager' | 'administrator' | 'onLeave' | 'returning',
  Person
> & {
  colleagues: Person[];
};

/**
 * Passes step after step, each in the name of the person to whom it is assigned, until the request
 * is no longer pending. The current step is read anew in each round because passing moves the
 * request on; if it did not, this loop would never end.
 */
function grant(world: World, request: ServiceRequest) {
  while (request.status === 'pending') {
    const step = currentStep(request);
    pass(world, request, step, getPerson(world, step.assigneeId));
  }
}

/**
 * Counts the days from the same range and half-day choice that go into the facts, so that they
 * agree. The extra facts are spread last and can replace the defaults, such as the leave type 14.
 */
function leaveFacts(from: Day, to: Day, more: Partial<LeaveFacts> = {}): LeaveFacts {
  const days = countDays({ from, to, half: more.half ?? null });
  return { ...NO_EXTRAS, typeId: 14, from, to, days, ...more };
}

/**
 * A team's requests in every state. The employee's own leaves lie at least five weeks away, so that journeys
 * can file leaves for the coming days.
 */
export function seedRequests(world: World, team: Team) {
  seedLeaves(world, team);
  seedAttendanceRequests(world, team);
  for (const { isGranted, filedHoursAgo, isViewOnly = false, ...filing } of plainSamples(
    world,
    team,
  )) {
    // The filing happens at the sample's age, and the request it returns is used further on.
    const request = hoursAgo(world, filedHoursAgo, () => fileRequest(world, filing));
    request.isViewOnly = isViewOnly;
    // Three hours after the filing: a request filed 130 hours ago is granted 127 hours ago.
    if (isGranted) hoursAgo(world, filedHoursAgo - 3, () => grant(world, request));
  }
}

function seedLeaves(world: World, { employee, manager, onLeave, returning, colleagues }: Team) {
  const day = (count: number) => addDays(today(world), count);
  const file = (person: Person, hours: number, facts: LeaveFacts, reason?: Written) =>
    hoursAgo(world, hours, () =>
      fileRequest(world, { type: 'LeaveRequest', person, facts, reason }),
    );
  // Approves five hours after the filing, so the given hours have to be more than 5.
  const fileGranted = (person: Person, hours: number, facts: LeaveFacts, reason?: Written) => {
    const request = file(person, hours, facts, reason);
    hoursAgo(world, hours - 5, () => grant(world, request));
    return request;
  };

  const earlier = leaveFacts(day(-80), day(-76), { resumedOn: day(-75) });
  fileGranted(employee, 2200, earlier, words('Family visit', 'زيارة عائلية'));
  fileGranted(employee, 300, leaveFacts(day(38), day(42)), words('Trip to Abha', 'رحلة إلى أبها'));
  const pending = file(
    employee,
    20,
    leaveFacts(day(70), day(71)),
    words('My sister gets married', 'زواج أختي'),
  );
  const invitation = makePdf(['You are invited.']);
  // Attached after the filing, directly to the request that fileRequest returned.
  pending.attachments.push(storeFile(world, 'Invitation.pdf', 'application/pdf', invitation));
  const returned = file(
    employee,
    90,
    leaveFacts(day(100), day(101), { wantsTicket: true }),
    words('Summer holidays', 'إجازة الصيف'),
  );
  hoursAgo(world, 66, () =>
    returnForCorrection(
      world,
      manager,
      returned,
      words('Please end it before the release.', 'أرجو أن تنتهي قبل الإصدار.'),
    ),
  );
  // 700 hours are about 29 days, so the request is filed before its leave starts on day -20, and
  // the rejection 20 hours later still comes before that start.
  const declined = file(employee, 700, leaveFacts(day(-20), day(-18)));
  hoursAgo(world, 680, () =>
    reject(
      world,
      manager,
      currentStep(declined).id,
      words('The audit takes place that week.', 'التدقيق المالي في ذلك الأسبوع.'),
    ),
  );

  fileGranted(
    employee,
    370,
    leaveFacts(day(-15), day(-14), { typeId: 2, sehaId: 'PSL12345671' }),
    words('Influenza', 'إنفلونزا'),
  );

  // Runs from two days ago to four days ahead, so this person is away today. The next leave ended
  // two days ago.
  fileGranted(onLeave, 200, leaveFacts(day(-2), day(4)));
  fileGranted(returning, 400, leaveFacts(day(-9), day(-2)));

  const [first, second, third] = colleagues;
  // Everything below needs three different colleagues. With fewer, the function ends here, and the
  // requests filed above remain.
  if (!first || !second || !third) return;
  leaveAccountOf(world, first).sickYear = {
    mustBeUpdated: false,
    mayBeArchived: true,
    startedOn: day(-120),
  };
  file(
    first,
    5,
    leaveFacts(day(-1), day(0), { typeId: 2, sehaId: 'PSL12345676' }),
    words('Influenza', 'إنفلونزا'),
  );
  file(second, 30, leaveFacts(day(12), day(12), { half: 'first_half' }));
  // Granted 255 hours ago. Asking to cancel comes much later, because it concerns a leave that is
  // already approved.
  const approved = fileGranted(third, 260, leaveFacts(day(16), day(20), { typeId: 9 }));
  hoursAgo(world, 7, () =>
    askToCancel(world, third, approved, words('The flight was cancelled.', 'ألغيت الرحلة الجوية.')),
  );

  // The leave was granted for days -40 to -34, and the resumption reports a return on day -36,
  // before its end. It is filed 870 hours ago, about 36 days, and refers to the leave by id, so
  // the leave has to be filed first.
  const shortened = fileGranted(third, 1100, leaveFacts(day(-40), day(-34)));
  const resumption: ResumptionFacts = {
    leaveId: shortened.id,
    returnDate: day(-36),
    isEarlyReturn: true,
  };
  hoursAgo(world, 870, () =>
    fileRequest(world, {
      type: 'LeaveResumptionRequest',
      person: third,
      facts: resumption,
      reason: words('The project needed me', 'احتاج المشروع إليّ'),
    }),
  );
}

/** The latest day, at least `daysAgo` days ago, on which one of these people was late. */
function findDelay(world: World, people: readonly Person[], daysAgo: number) {
  // Looks at 14 days, from the nearest back: with 4 it tries the days 4 to 17 days ago. The order
  // of the people decides between two who were late on the same day.
  for (let count = daysAgo; count < daysAgo + 14; count += 1) {
    const date = addDays(today(world), -count);
    for (const person of people) {
      const shift = findShift(world, person, date, null);
      // A person without a shift on that day counts as not late. A delay equal to the allowed one
      // does not count either, since the next test asks for more.
      const minutes = shift ? measure(world, person, shift).delay : 0;
      if (shift && minutes > shift.plan.allowedDelay) return { person, date, minutes };
    }
  }
  return undefined;
}

function seedAttendanceRequests(world: World, { employee, colleagues }: Team) {
  const day = (count: number) => addDays(today(world), count);
  // Also the pattern for a colleague's excuse below, which copies it and replaces the date and the
  // minutes.
  const excuse: ExcuseFacts = {
    date: day(-2),
    excuse_type: 'late_arrival',
    reason_type: 'personal',
    shiftId: null,
    minutes: 90,
    from_time: '',
    to_time: '',
  };
  const excused = hoursAgo(world, 46, () =>
    fileRequest(world, {
      type: 'ExcuseRequest',
      person: employee,
      facts: excuse,
      reason: words('Dentist', 'موعد طبيب الأسنان'),
    }),
  );
  hoursAgo(world, 40, () => grant(world, excused));

  const release: OvertimeFacts = {
    compensation: 'paid_overtime',
    approvedCompensation: null,
    rate: null,
    days: [{ id: 1, date: day(-6), minutes: 60, shiftId: null }],
  };
  const worked = hoursAgo(world, 130, () =>
    fileRequest(world, { type: 'OvertimeRequest', person: employee, facts: release }),
  );
  hoursAgo(world, 120, () => grant(world, worked));

  // The employee stands in for a missing colleague, so these requests are filed even for a small
  // team, unlike the colleagues' leaves.
  const [first = employee, second = employee] = colleagues;
  const late = findDelay(world, colleagues, 4);
  // The excuse is filed only when a real delay was found, and it carries the measured minutes, so
  // that it matches the attendance record. Otherwise it is left out.
  if (late) {
    hoursAgo(world, 75, () =>
      fileRequest(world, {
        type: 'ExcuseRequest',
        person: late.person,
        facts: { ...excuse, date: late.date, minutes: late.minutes },
        reason: words('The school bus did not come', 'لم تصل حافلة المدرسة'),
      }),
    );
  }
  const overtime: OvertimeFacts = {
    compensation: 'paid_overtime',
    approvedCompensation: null,
    rate: null,
    days: [
      { id: 1, date: day(-5), minutes: 180, shiftId: null },
      { id: 2, date: day(-4), minutes: 120, shiftId: null },
    ],
  };
  hoursAgo(world, 9, () =>
    fileRequest(world, {
      type: 'OvertimeRequest',
      person: first,
      facts: overtime,
      reason: words('Release', 'إصدار جديد'),
    }),
  );

  // Gives only the time of leaving: 17 * 60 + 10 = 1030 minutes into yesterday, which is 17:10.
  // The time of arrival stays null.
  const correction: CorrectionFacts = {
    date: day(-1),
    shiftId: null,
    in: null,
    out: instantOf(day(-1), 17 * 60 + 10),
    justification: null,
  };
  hoursAgo(world, 12, () =>
    fileRequest(world, {
      type: 'MissingPunchRequest',
      person: second,
      facts: correction,
      reason: 'forgot_to_punch',
    }),
  );
}
