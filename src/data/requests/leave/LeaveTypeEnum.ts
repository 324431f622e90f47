/** The kinds of leave with rules of their own, as `leave_type` of a leave type contains them. */
export const LeaveTypeEnum = {
  Annual: 'annual',
  Sick: 'sick',
  Maternity: 'maternity',
  Paternity: 'paternity',
} as const;
