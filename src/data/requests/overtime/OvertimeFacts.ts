export const OvertimeCompensationTypeEnum = {
  PaidOvertime: 'paid_overtime',
  TOIL: 'time_off_in_lieu',
} as const;

export type OvertimeDay = {
  id?: number;
  date?: string | null;
  /** Minutes; `overtime_hours` is the same duration as a text. */
  duration?: number | string | null;
  overtime_hours?: string | number | null;
};

/** The fields that only overtime has in its details. */
export type OvertimeFacts = {
  /** `compensation` is the employee's choice, `approved_compensation` the approver's. */
  compensation: string | null;
  approved_compensation: string | null;
  compensation_i18n: string | null;
  compensation_reflection: string | null;
  hour_rate: number | string | null;
  /** An amount of money, or a number of days for time off in lieu. */
  total_cost_of_hours: number | string | null;
  request_days: OvertimeDay[] | null;
  /** Minutes, like `extra_hours`. */
  total_requested_overtime: number | string | null;
  requested_more_than_actual: boolean;
  extra_hours: number | string | null;
};
