/*
 * Holds the visa part of a form's values, reports the first entry still missing and fills the
 * values from a stored request.
 */
import type { TravelNeeds } from '@/data/requests/TravelNeeds';
import type { TranslationKey } from '@/i18n/i18n';
import { toDay } from './formDays';

/** A visa to leave the country and come back. */
export type VisaValues = {
  visaType: 'Single' | 'Multiple' | null;
  /** In months. */
  visaPeriod: string;
  visaNeededBefore: string;
};

const TYPES = ['Single', 'Multiple'] as const;

export const EMPTY_VISA: VisaValues = { visaType: null, visaPeriod: '', visaNeededBefore: '' };

/**
 * Undefined means that type, period and day are all set.
 */
export function findVisaFault(visa: VisaValues): TranslationKey | undefined {
  if (!visa.visaType) return 'Kindly_select_entry_type';
  if (!visa.visaPeriod) return 'Kindly_select_visa_period';
  return visa.visaNeededBefore ? undefined : 'Kindlyـselectـvisaـapplyـdate';
}

/**
 * An entry type outside TYPES becomes null and a missing period becomes '', so findVisaFault asks
 * for them again.
 */
export const takeOverVisa = (visa: TravelNeeds['exit_reentry_info'] | undefined): VisaValues => ({
  visaType: TYPES.find((type) => type === visa?.entry_type) ?? null,
  visaPeriod: String(visa?.period ?? ''),
  visaNeededBefore: toDay(visa?.apply_date),
});
