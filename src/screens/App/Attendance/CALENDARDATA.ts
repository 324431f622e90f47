/** The views of the attendance calendar. The report has no view for a single day. */
export const CALENDARDATA = [
  { id: 0, title: 'Day', icon: 'calendarDay', lable: 'day_' },
  { id: 1, title: 'Week', icon: 'calendarWeek', lable: 'week' },
  { id: 2, title: 'Month', icon: 'calendarMonth', lable: 'month' },
] as const;

/** An id is the view's index in its list. */
export const CALENDARDATA_REPORT = CALENDARDATA.slice(1).map((view, id) => ({ ...view, id }));
