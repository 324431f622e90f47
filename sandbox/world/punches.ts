import { addPunch, offsetOf, openShift, today, workDay } from './attendance.ts';
import { now } from './clock.ts';
import { instantOf } from './days.ts';
import { companyOf, type Person } from './people.ts';
import { Refusal, refuse } from './Refusal.ts';
import { punchingOf, spanOf } from './schedule.ts';
import type { World } from './World.ts';
import { words } from './words.ts';

export type Punch = {
  placeId: number | null;
  position: { latitude: string; longitude: string };
  breakAction: 'break_start' | 'break_end' | undefined;
};

const NOT_ALLOWED = words(
  'You may not punch from your phone.',
  'لا يُسمح لك بتسجيل الحضور من هاتفك.',
);

/**
 * The service decides what a punch means. The first one of a shift is a punch in and every later
 * one a punch out, but a first one at the end of the shift also counts as a punch out.
 */
export function punch(world: World, person: Person, { placeId, position, breakAction }: Punch) {
  const isBlocked = person.account.deviceBlock !== null;
  if (isBlocked || punchingOf(world, person).policy === 'not_allowed') {
    throw new Refusal(403, { error: NOT_ALLOWED });
  }
  const open = openShift(world, person);
  const time = now(world);
  const where = { placeId, position };
  if (breakAction) return takeBreak(world, person, breakAction);
  if (!open) {
    addPunch(
      world,
      workDay(world, person, today(world)),
      undefined,
      null,
      time,
      'geofencing',
      where,
    );
    return;
  }
  const { workday, shift } = open;
  if (shift.in) endBreak(world, person);
  const isWayOut = shift.in || currentWindow(world, person) === 'out_punch';
  addPunch(world, workday, shift, isWayOut ? 'out' : 'in', time, 'geofencing', where);
}

function takeBreak(world: World, person: Person, action: 'break_start' | 'break_end') {
  if (action === 'break_end') return endBreak(world, person);
  const shift = openShift(world, person)?.shift;
  if (!shift?.in || shift.out || !companyOf(world, person).hasShiftBreaks) {
    refuse(words('There is no running shift.', 'لا توجد مناوبة جارية.'));
  }
  shift.breakStartedAt ??= now(world);
}

function endBreak(world: World, person: Person) {
  const shift = openShift(world, person)?.shift;
  if (!shift || shift.breakStartedAt === null) return;
  shift.breakMinutes += Math.floor((now(world) - shift.breakStartedAt) / 60_000);
  shift.breakStartedAt = null;
}

export function currentWindow(world: World, person: Person): 'in_punch' | 'out_punch' | null {
  const open = openShift(world, person);
  if (!open) return null;
  const { plan } = open.shift;
  const { inTo, outFrom } = spanOf(plan);
  const at = (minute: number) => instantOf(open.workday.day, minute, offsetOf(world, person, plan));
  const time = now(world);
  if (plan.openType) return open.shift.in ? 'out_punch' : 'in_punch';
  if (!open.shift.in && time < at(inTo + 1)) return 'in_punch';
  return time >= at(outFrom) ? 'out_punch' : null;
}
