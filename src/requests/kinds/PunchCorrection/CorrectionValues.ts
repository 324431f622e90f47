import type { TranslationKey } from '@/i18n/i18n';
import type { ChosenShift } from '../../form/findShift';

export type Side = 'in' | 'out';

/** The day of a punch: that of its shift (0), the day before or the next one. */
export type DayOffset = -1 | 0 | 1;

/** The proposed time of a punch. */
export type Proposal = {
  /** "09:15 AM" */
  time: string;
  /** "10 March, 2026 09:15 AM"; empty when the chosen punch has no time. */
  moment: string;
  /** Id of the existing punch that is chosen; null for a time entered by hand. */
  logId: number | null;
  dayOffset: DayOffset;
  reporting_method: string;
  reporting_method_i18n?: string;
};

export const CORRECTION_REASONS = [
  'forgot_to_punch',
  'problem_with_mobile_app',
  'problem_with_biometric_device',
  'internet_issue',
  'worked_remotely',
  'switched_shifts_with_another_employee',
  'worked_overtime_past_clock_out_time',
  'visited_an_external_site',
  'other',
] as const satisfies readonly TranslationKey[];

export type CorrectionReason = (typeof CORRECTION_REASONS)[number];

export type CorrectionValues = ChosenShift & {
  /** "YYYY-MM-DD" */
  date: string;
  /** Id of the attendance record of the day. */
  recordId: number | null;
  /** Whether a side is to be corrected; null: when its punch is missing. */
  isInOpen: boolean | null;
  isOutOpen: boolean | null;
  in: Proposal | null;
  out: Proposal | null;
  /** Empty until it is chosen; null: the stored reason no longer exists. */
  cause: CorrectionReason | '' | null;
  justification: string;
};

export const EMPTY_CORRECTION: CorrectionValues = {
  date: '',
  shiftId: null,
  shiftIndex: 0,
  recordId: null,
  isInOpen: null,
  isOutOpen: null,
  in: null,
  out: null,
  cause: '',
  justification: '',
};

/** Clears the proposals when another day or shift is chosen. */
export const UNPROPOSED = { isInOpen: null, isOutOpen: null, in: null, out: null } as const;

export type CorrectionFieldsProps = {
  correction: CorrectionValues;
  set: (changes: Partial<CorrectionValues>) => void;
};
