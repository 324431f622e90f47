import type { LeaveTypeRecord } from '@/data/requests/leave/LeaveDetails';
import { EMPTY_VISA, type VisaValues } from '../../form/visaValues';

/** Days are "YYYY-MM-DD", and empty until picked. */
export type LeaveValues = VisaValues & {
  type: LeaveTypeRecord | null;
  /** Counts for annual leaves of companies that allow half a day; all others take whole days. */
  mode: 'half' | 'range';
  from: string;
  to: string;
  half: 'first_half' | 'second_half' | null;
  usesToilFirst: boolean;
  isPregnancy: boolean;
  wantsVacationSalary: boolean;
  wantsVisa: boolean;
  /** Only an edited request brings a wish for tickets along. */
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
