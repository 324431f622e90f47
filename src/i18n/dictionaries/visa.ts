/*
 * Lists visa texts, mostly in English alone, for the same lookup as the other dictionaries.
 */
import type { Dictionary } from '../Dictionary';

/**
 * Each key here also stands in `travel` with the same English text, so a new wording has to be
 * made in both. Only the single and multiple entries carry Arabic here.
 */
export const visa = {
  'label.exit_re-entry_visa': { en: 'Exit/re-entry visa' },
  exit_reEntry_visa: { en: 'Exit-re-Entry Visa' },
  exitReentryVisa: { en: 'Exit re-entry Visa' },
  ExitReEntryVisaDetails: { en: 'Exit re-entry visa details' },
  Kindly_select_entry_type: { en: 'Kindly select entry type' },
  Kindly_select_visa_period: { en: 'Kindly select visa period' },
  Kindlyـselectـvisaـapplyـdate: { en: 'Kindly select visa apply date' },
  re_entry_exit_required: { en: 'Re-entry exit required' },
  select_visa_period: { en: 'Select Visa Period' },
  select_visa_type: { en: 'Select Visa Type' },
  visa_type: { en: 'Visa Type' },
  visaPeriod: { en: 'Visa Period' },
  'common.exit_reentry_visa.single': { en: 'Single', ar: 'مفردة' },
  'common.exit_reentry_visa.multiple': { en: 'Multiple', ar: 'متعددة' },
} satisfies Dictionary;
