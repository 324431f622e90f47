import { today } from '../world/attendance.ts';
import { now } from '../world/clock.ts';
import { addDays, type Day } from '../world/days.ts';
import { storeFile } from '../world/files.ts';
import { leaveAccountOf } from '../world/leaves/balances.ts';
import { type LeaveFacts, NO_EXTRAS } from '../world/leaves/LeaveFacts.ts';
import { countDays } from '../world/leaves/leavePreview.ts';
import { makePdf } from '../world/pdf.ts';
import { getPerson, type Person } from '../world/people.ts';
import { askToCancel, pass, reject, returnForCorrection } from '../world/requests/decisions.ts';
import { type Filing, fileRequest } from '../world/requests/fileRequest.ts';
import { currentStep } from '../world/requests/requestStore.ts';
import type { ServiceRequest } from '../world/requests/ServiceRequest.ts';
import type { World } from '../world/World.ts';
import { plainSamples } from './plainSamples.ts';

export type Team = Record<
  'employee' | 'manager' | 'administrator' | 'onLeave' | 'returning',
  Person
> & {
  colleagues: Person[];
};

const HOUR = 3_600_000;

/** Files something that happened some hours ago. */
export const fileEarlier = <Facts>(world: World, hours: number, filing: Filing<Facts>) =>
  fileRequest(world, { at: now(world) - hours * HOUR, ...filing });

export function grant(world: World, request: ServiceRequest) {
  while (request.status === 'pending') {
    const step = currentStep(request);
    pass(world, request, step, getPerson(world, step.assigneeId));
  }
}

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
  for (const { isGranted, hoursAgo, isViewOnly = false, ...filing } of plainSamples(world, team)) {
    const request = fileEarlier(world, hoursAgo, filing);
    request.isViewOnly = isViewOnly;
    if (isGranted) grant(world, request);
  }
}

function seedLeaves(world: World, { employee, manager, onLeave, returning, colleagues }: Team) {
  const day = (count: number) => addDays(today(world), count);
  const file = (person: Person, hours: number, facts: LeaveFacts, reason?: string) =>
    fileEarlier(world, hours, { type: 'LeaveRequest', person, facts, reason });

  grant(
    world,
    file(employee, 2200, leaveFacts(day(-80), day(-76), { resumedOn: day(-75) }), 'Family visit'),
  );
  grant(world, file(employee, 300, leaveFacts(day(38), day(42)), 'Trip to Abha'));
  const pending = file(employee, 20, leaveFacts(day(70), day(73)), 'My sister gets married');
  pending.attachments.push(
    storeFile(world, 'Invitation.pdf', 'application/pdf', makePdf(['You are invited.'])),
  );
  const returned = file(employee, 90, leaveFacts(day(100), day(110)), 'Summer holidays');
  returnForCorrection(world, manager, returned, 'Please end it before the release.');
  const declined = file(employee, 700, leaveFacts(day(-20), day(-18)));
  reject(world, manager, currentStep(declined).id, 'The audit takes place that week.');

  grant(world, file(onLeave, 200, leaveFacts(day(-2), day(4))));
  grant(world, file(returning, 400, leaveFacts(day(-9), day(-2))));

  const [first, second, third] = colleagues;
  if (!first || !second || !third) return;
  leaveAccountOf(world, first).sickYear = {
    mustBeUpdated: false,
    mayBeArchived: true,
    startedOn: day(-120),
  };
  file(first, 5, leaveFacts(day(-1), day(0), { typeId: 2, sehaId: 'PSL12345678' }), 'Influenza');
  file(second, 30, leaveFacts(day(12), day(12), { half: 'first_half' }));
  const approved = file(third, 260, leaveFacts(day(16), day(20)));
  grant(world, approved);
  askToCancel(world, third, approved, 'The flight was cancelled.');
}
