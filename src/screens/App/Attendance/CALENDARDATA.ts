/** The views of the attendance calendar; a report has none of a single day. */
export const CALENDARDATA = [
  { id: 0, title: 'Day', icon: 'calendarDay', lable: 'day_' },
  { id: 1, title: 'Week', icon: 'calendarWeek', lable: 'week' },
  { id: 2, title: 'Month', icon: 'calendarMonth', lable: 'month' },
] as const;

/** An id is a view's place in its own list. */
export const CALENDARDATA_REPORT = CALENDARDATA.slice(1).map((view, id) => ({ ...view, id }));
