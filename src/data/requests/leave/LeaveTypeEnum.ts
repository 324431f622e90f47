/** The kinds of leave that have rules of their own; `leave_type` of a leave's type names them. */
export const LeaveTypeEnum = {
  Annual: 'annual',
  Sick: 'sick',
  Maternity: 'maternity',
  Paternity: 'paternity',
} as const;
