import type { LeaveValues } from './LeaveValues';

/** Props of the form's sections. */
export type LeaveFieldsProps = {
  leave: LeaveValues;
  set: (changes: Partial<LeaveValues>) => void;
};
