import type { LeaveTypeRecord } from '@/data/requests/leave/LeaveDetails';
import { EMPTY_VISA, type VisaValues } from '../../form/visaValues';

/** Days are "YYYY-MM-DD", and empty until picked. */
export type LeaveValues = VisaValues & {
  type: LeaveTypeRecord | null;
  /**
   * Only applies to annual leaves in companies that allow half days; other leaves take whole days.
   */
  mode: 'half' | 'range';
  from: string;
  to: string;
  half: 'first_half' | 'second_half' | null;
  usesToilFirst: boolean;
  isPregnancy: boolean;
  wantsVacationSalary: boolean;
  wantsVisa: boolean;
  /** Comes only from an edited request: the form has no field for it. */
  wantsTicket: boolean;
  ticketFamily: number[];
  sehaId: string;
  /** The leave is kept for the record and leaves the sick-leave balance alone. */
  isArchived: boolean;
};

export const EMPTY_LEAVE: LeaveValues = {
  ...EMPTY_VISA,
  type: null,
  mode: 'half',
  from: '',
  to: '',
  half: null,
  usesToilFirst: false,
  isPregnancy: false,
  wantsVacationSalary: false,
  wantsVisa: false,
  wantsTicket: false,
  ticketFamily: [],
  sehaId: '',
  isArchived: false,
};
