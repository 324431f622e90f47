import { z } from 'zod';
import { type TranslationKey, t } from '@/i18n/i18n';
import { GENDER_OPTIONS, type PersonOption } from '@/utils/personOptions';

/** A traveller's identity for the airline. All values are texts, days "YYYY-MM-DD". */
export type Identity = {
  first_name: string;
  last_name: string;
  name_on_passport: string;
  gender: string;
  date_of_birth: string;
  id_expiry_date: string;
  nationality_id: string;
  id_type: string;
  document_issuing_country_id: string;
  id_number: string;
};

/** Values of a form that contains `IdentityFields`. */
export type WithIdentity<Person extends Identity = Identity> = { person: Person };

export const NOBODY: Identity = {
  first_name: '',
  last_name: '',
  name_on_passport: '',
  gender: '',
  date_of_birth: '',
  id_expiry_date: '',
  nationality_id: '',
  id_type: '',
  document_issuing_country_id: '',
  id_number: '',
};

const documentType = (id: string, key: TranslationKey): PersonOption => ({
  id,
  get label() {
    return t(key);
  },
});

export const DOCUMENT_ID_OPTIONS = [
  documentType('passport', 'label.passport-1'),
  documentType('national_id', 'label.national_id'),
  documentType('iqama', 'label.iqama'),
];

/** Ignores case, since the service writes these values in different ways. */
export const findOptionId = (options: readonly PersonOption[], value: string | null | undefined) =>
  options.find(({ id }) => id.toLowerCase() === value?.toLowerCase())?.id ?? '';

export const readGender = (value: string | null | undefined) => findOptionId(GENDER_OPTIONS, value);

/** The message is translated at each validation, since the language may change. */
export const requiredText = () =>
  z.string().refine((text) => text.trim() !== '', { error: () => t('communcation.required') });

export const identitySchema = z.object({
  first_name: requiredText(),
  last_name: requiredText(),
  name_on_passport: requiredText(),
  gender: requiredText(),
  date_of_birth: requiredText(),
  id_expiry_date: requiredText(),
  nationality_id: requiredText(),
  id_type: requiredText(),
  document_issuing_country_id: requiredText(),
  id_number: requiredText(),
});
