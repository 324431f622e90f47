/*
 * Holds the fixed choices for personal details and trip services. The ids stay the same in any
 * language, while the labels of the person options are looked up anew at each reading.
 */
import { type TranslationKey, t } from '@/i18n/i18n';

export type PersonOption = { id: string; readonly label: string };

/** The label is translated when it is read, so that it follows the language. */
const option = (id: string, key: TranslationKey): PersonOption => ({
  id,
  // Spreading an option into a new object runs this getter and freezes the label in the current
  // language.
  get label() {
    return t(key);
  },
});

export const GENDER_OPTIONS = [option('Male', 'label.male'), option('Female', 'label.female')];

export const RELIGION_OPTIONS = [option('Muslim', 'muslim'), option('Non-Muslim', 'non_muslim')];

export const MARITAL_STATUS = [
  option('Single', 'never_married'),
  option('Married', 'married'),
  option('Divorced', 'divorced'),
];

export const Trip_AdditionalServices = [
  { value: 1, label: 'Accommodation' },
  { value: 2, label: 'Transportation' },
  { value: 3, label: 'Food' },
];
