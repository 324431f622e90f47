import type { Day } from '../days.ts';
import type { Visa } from '../requests/travel.ts';

export type Half = 'first_half' | 'second_half';

export type LeaveFacts = {
  typeId: number;
  from: Day;
  to: Day;
  half: Half | null;
  /** Days away, counted as the calendar does; half a day is 0.5. */
  days: number;
  /** Days of them that come from time off in lieu. */
  toilDays: number;
  usesToilFirst: boolean;
  isPregnancyLeave: boolean;
  wantsVacationSalary: boolean;
  wantsTicket: boolean;
  ticketFamilyIds: number[];
  visa: Visa | null;
  sehaId: string | null;
  /** Kept for the record, without touching the balance. */
  isArchived: boolean;
  /** The first day back at work, once confirmed. */
  resumedOn: Day | null;
};

export const NO_EXTRAS: Omit<LeaveFacts, 'typeId' | 'from' | 'to' | 'days'> = {
  half: null,
  toilDays: 0,
  usesToilFirst: false,
  isPregnancyLeave: false,
  wantsVacationSalary: false,
  wantsTicket: false,
  ticketFamilyIds: [],
  visa: null,
  sehaId: null,
  isArchived: false,
  resumedOn: null,
};
