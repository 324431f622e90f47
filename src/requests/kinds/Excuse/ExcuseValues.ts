import type { AllowedExcuseType } from '@/data/attendance/employeePolicyQuery';
import type { ChosenShift } from '../../form/findShift';

/** Times of day are written as in the service: "09:30 AM". */
export type ExcuseValues = ChosenShift & {
  type: AllowedExcuseType['key'] | '';
  reasonType: 'personal' | 'business' | '';
  /** "YYYY-MM-DD" */
  date: string;
  /** How much of the recorded absence is to be excused; null: all of it. */
  minutes: number | null;
  /** Expected time of arrival or departure while none is recorded; null: the clock-in, if any. */
  estimate: string | null;
  /** An absence in the middle of the day; empty: the whole shift. */
  from: string;
  to: string;
};

export const EMPTY_EXCUSE: ExcuseValues = {
  type: '',
  reasonType: '',
  date: '',
  shiftId: null,
  shiftIndex: 0,
  minutes: null,
  estimate: null,
  from: '',
  to: '',
};

/** Props of the form's sections. */
export type ExcuseFieldsProps = {
  excuse: ExcuseValues;
  set: (changes: Partial<ExcuseValues>) => void;
};
