import type { LeaveValues } from './LeaveValues';

/** For the parts of the form. */
export type LeaveFieldsProps = {
  leave: LeaveValues;
  set: (changes: Partial<LeaveValues>) => void;
};
