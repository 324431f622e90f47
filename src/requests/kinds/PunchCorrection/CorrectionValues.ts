import type { TranslationKey } from '@/i18n/i18n';
import type { ChosenShift } from '../../form/findShift';

export type Side = 'in' | 'out';

/** The time that a punch should have. */
export type Proposal = {
  /** "09:15 AM" */
  time: string;
  /** "10 March, 2026 09:15 AM"; empty when the chosen punch doesn't say it. */
  moment: string;
  /** Id of the existing punch that is chosen; null for a time entered by hand. */
  logId: number | null;
  isNextDay: boolean;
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
  /** The service's record of the day. */
  recordId: number | null;
  /** Whether a side is to be corrected; null: when its punch is missing. */
  isInOpen: boolean | null;
  isOutOpen: boolean | null;
  in: Proposal | null;
  out: Proposal | null;
  /** Empty until it is chosen; null: what was filed is no reason any more. */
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

/** Set when another day or shift is chosen: proposals were made for the former one. */
export const UNPROPOSED = { isInOpen: null, isOutOpen: null, in: null, out: null } as const;

export type CorrectionFieldsProps = {
  correction: CorrectionValues;
  set: (changes: Partial<CorrectionValues>) => void;
};
