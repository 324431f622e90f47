export type CalendarHoliday = {
  name_i18n?: string;
  from_date?: string;
  to_date?: string;
  group_names?: { departments?: string[]; locations?: string[]; business_units?: string[] };
};

/** Holidays have no id, and two offices may have holidays of the same name that begin together. */
export const getHolidayKey = ({ name_i18n, from_date, to_date, group_names }: CalendarHoliday) =>
  JSON.stringify([name_i18n, from_date, to_date, group_names]);

export type CalendarLeaveRequest = {
  id: number;
  from?: string;
  to?: string;
  leave_type_i18n?: string;
  status?: string;
  status_i18n?: string;
};

export type CalendarLeaveDay = {
  date: string;
  leave_requests?: CalendarLeaveRequest[];
  holidays?: CalendarHoliday[];
};

/** What the company's calendar holds in a period; dates are "YYYY-MM-DD". */
export type CompanyCalendarDetails = {
  dates_details?: {
    my_holidays_dates?: string[];
    team_holidays_dates?: string[];
    my_leave_requests_dates?: string[];
    team_leave_requests_dates?: string[];
  };
  upcoming_holidays?: CalendarHoliday[];
  can_show_team_leaves?: boolean;
  team_leave_requests_status_count?: { pending?: number | string; approved?: number | string };
  my_leaves?: CalendarLeaveDay[];
  team_leaves?: CalendarLeaveDay[];
};

/** The whole response, because screens pass it on as a route parameter. */
export type CalendarDetailsAnswer = { data?: CompanyCalendarDetails };

declare module '@/core/navigation/RouteParams' {
  interface RouteRecords {
    leaveDetails: CalendarDetailsAnswer;
  }
}
