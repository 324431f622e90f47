/*
 * Makes up the same sick and annual leave for each full calendar year between joining and now.
 * Nothing is stored: ids and dates follow from person and year.
 */
import { today } from '../attendance.ts';
import type { Person } from '../people.ts';
import type { World } from '../World.ts';
import { getLeaveLabel } from './leaveTypes.ts';

/** What somebody took in the years before requests were filed here, the latest first. */
export function pastLeavesOf(world: World, { id, joiningDate }: Person) {
  // Joined in 2021 and now in 2024 gives 2023, then 2022. Somebody who joined this year would get
  // a length of -1, hence the cut at 0.
  const first = Number(joiningDate.slice(0, 4)) + 1;
  const last = Number(today(world).slice(0, 4)) - 1;
  const years = Array.from({ length: Math.max(0, last - first + 1) }, (_, index) => last - index);
  return years.flatMap((year) =>
    [
      {
        typeId: 2,
        from: `${year}-11-09`,
        to: `${year}-11-10`,
        return_date: `${year}-11-11`,
        days: 2,
      },
      {
        typeId: 14,
        from: `${year}-07-05`,
        to: `${year}-07-16`,
        return_date: `${year}-07-19`,
        days: 12,
      },
    ].map(({ typeId, days, ...dates }) => ({
      id: (id * 10_000 + year) * 100 + typeId,
      typeId,
      name: getLeaveLabel(typeId),
      ...dates,
      applied_days: days,
      deducted_balance: days,
    })),
  );
}
