export const OvertimeCompensationTypeEnum = {
  PaidOvertime: 'paid_overtime',
  TOIL: 'time_off_in_lieu',
} as const;

export type OvertimeDay = {
  id?: number;
  date?: string | null;
  /** In minutes; `overtime_hours` is the same as a text. */
  duration?: number | string | null;
  overtime_hours?: string | number | null;
};

/** What the details of overtime say beside the fields of every request. */
export type OvertimeFacts = {
  /** What the employee would like, and what an approver made of it. */
  compensation: string | null;
  approved_compensation: string | null;
  compensation_i18n: string | null;
  compensation_reflection: string | null;
  hour_rate: number | string | null;
  /** An amount of money, or days for time off in lieu. */
  total_cost_of_hours: number | string | null;
  request_days: OvertimeDay[] | null;
  /** In minutes, as is `extra_hours`. */
  total_requested_overtime: number | string | null;
  requested_more_than_actual: boolean;
  extra_hours: number | string | null;
};
