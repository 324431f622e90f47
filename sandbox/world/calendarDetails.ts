/*
 * Gathers the holidays and leaves of a period into one answer, as plain lists of dates and as
 * day-by-day entries. Leaves are fetched once for the person and once for their subordinates; the
 * dates, the counts and the calendars are all derived from these two lists, so they cannot
 * disagree.
 */
import { type Day, listDays } from './days.ts';
import { eitherForm } from './eitherForm.ts';
import { type Holiday, holidaysOf } from './holidays.ts';
import { type LeaveRequest, leavesOf } from './leaves/balances.ts';
import { getLeaveLabel } from './leaves/leaveTypes.ts';
import { type Person, subordinatesOf } from './people.ts';
import { STATUS_WORDS } from './requests/statusWords.ts';
import type { World } from './World.ts';

const holidayRecord = ({ name, from, to, groups }: Holiday) => ({
  name_i18n: name,
  from_date: from,
  to_date: to,
  group_names: groups,
});

const leaveOfDay = (request: LeaveRequest) => ({
  id: request.id,
  from: request.facts.from,
  to: request.facts.to,
  leave_type_i18n: getLeaveLabel(request.facts.typeId),
  status: request.status,
  status_i18n: STATUS_WORDS[request.status],
});

/** Leaves and holidays of a period, one's own and the team's. */
export function calendarDetails(world: World, person: Person, from: Day, to: Day) {
  const team = subordinatesOf(world, person);
  const holidays = holidaysOf(world, person, from, to);
  const days = listDays(from, to);
  // Both ends belong to the span. Comparing the texts is enough, since "YYYY-MM-DD" sorts by date.
  const isOn = (day: Day) => (span: { from: Day; to: Day }) => span.from <= day && day <= span.to;

  // Keeps pending and approved leaves that touch the period, even if they begin before it or end
  // after it: 28 February to 2 March is part of March.
  const leavesBy = (people: Person[]) =>
    people
      .flatMap((one) => leavesOf(world, one))
      .filter(({ status }) => status === 'pending' || status === 'approved')
      .filter(({ facts }) => facts.from <= to && facts.to >= from);
  const mine = leavesBy([person]);
  const teams = leavesBy(team);
  // Walks through the days of the period rather than the spans, so the dates are in order, stay
  // within the period and appear once even where spans overlap.
  const datesOf = (spans: { from: Day; to: Day }[]) => days.filter((day) => spans.some(isOn(day)));
  // Days with neither a leave nor a holiday are dropped by returning an empty list to `flatMap`.
  const calendar = (leaves: LeaveRequest[]) =>
    days.flatMap((date) => {
      const leave_requests = leaves.filter(({ facts }) => isOn(date)(facts)).map(leaveOfDay);
      const free = holidays.filter(isOn(date)).map(holidayRecord);
      return leave_requests.length + free.length > 0
        ? [{ date, leave_requests, holidays: free }]
        : [];
    });
  // Counts requests, not days.
  const countOf = (status: string) => {
    const { length } = teams.filter((leave) => leave.status === status);
    return eitherForm(person.id, length, String(length));
  };
  const hasTeam = team.length > 0;

  return {
    dates_details: {
      my_holidays_dates: datesOf(holidays),
      team_holidays_dates: hasTeam ? datesOf(holidays) : [],
      my_leave_requests_dates: datesOf(mine.map(({ facts }) => facts)),
      team_leave_requests_dates: datesOf(teams.map(({ facts }) => facts)),
    },
    upcoming_holidays: holidays.map(holidayRecord),
    can_show_team_leaves: hasTeam,
    team_leave_requests_status_count: {
      pending: countOf('pending'),
      approved: countOf('approved'),
    },
    my_leaves: calendar(mine),
    team_leaves: hasTeam ? calendar(teams) : [],
  };
}
