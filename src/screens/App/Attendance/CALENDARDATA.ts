/** The views of the attendance calendar; a report has none of a single day. */
export const CALENDARDATA = [
  { title: 'Day', icon: 'calendarDay', lable: 'day_' },
  { title: 'Week', icon: 'calendarWeek', lable: 'week' },
  { title: 'Month', icon: 'calendarMonth', lable: 'month' },
] as const;

export const CALENDARDATA_REPORT = CALENDARDATA.slice(1);
