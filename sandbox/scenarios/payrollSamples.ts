/*
 * Describes requests for payroll runs and for registering a device, as samples that plainSamples
 * adds to its own list. Nothing is filed here, but each payroll sample draws an id from the world.
 */
import { today } from '../world/attendance.ts';
import { addDays } from '../world/days.ts';
import { payrollOf } from '../world/payruns.ts';
import type { Person } from '../world/people.ts';
import type { DeviceRegistrationFacts } from '../world/requests/kinds/deviceRegistration.ts';
import type { PayrunFacts } from '../world/requests/kinds/payruns.ts';
import { nextId, type World } from '../world/World.ts';
import { words } from '../world/words.ts';
import type { Sample } from './plainSamples.ts';

/** Requests of the payroll service, and one for a blocked device. */
export function payrollSamples(world: World, pick: (index: number) => Person): Sample[] {
  const day = (count: number) => addDays(today(world), count);
  // The three payroll types share one shape and take people 0, 1 and 2, filed 150, 151 and 152
  // hours ago. Only the regular review computes its amount from the person's payroll; the
  // settlements use a fixed one. The month is the first seven characters of today, the year and
  // month of a date written as YYYY-MM-DD.
  return [
    ...['RegularReviewRequest', 'VacationSettlementRequest', 'FinalSettlementRequest'].map(
      (type, index) => ({
        type,
        person: pick(index),
        filedHoursAgo: 150 + index,
        facts: {
          association_id: nextId(world),
          fund_date: day(14),
          payrun_month: day(0).slice(0, 7),
          payrun_amount: type === 'RegularReviewRequest' ? payrollOf(world, pick(index)) : 18_500,
        } satisfies PayrunFacts,
      }),
    ),
    {
      type: 'DeviceRegistrationRequest',
      person: pick(3),
      filedHoursAgo: 160,
      reason: words('My old phone broke', 'تعطل هاتفي القديم'),
      facts: {
        device_type: 'Galaxy S24',
        platform: 'android',
        os_version: '15',
        device_identifier: 'f3a9c1d27b5e4086',
      } satisfies DeviceRegistrationFacts,
    },
  ];
}
