/*
 * Describes the fields that are known in advance, as one ordered list for each step. getStepFields
 * walks through a list, keeps the entries that the company's template asks for and translates
 * their texts. An entry therefore appears only if the template contains its key, and its place on
 * the screen follows this list, not the template. The steps `additional_info` and `employee_docs`
 * have no list, because their fields come from the company.
 */
import type { StepKey } from '@/data/onboarding/OnboardingTemplate';
import { KUWAIT_ADDRESS_FIELDS } from '@/data/profile/kuwaitAddress';
import type { TranslationKey } from '@/i18n/i18n';
import {
  GENDER_OPTIONS,
  MARITAL_STATUS,
  type PersonOption,
  RELIGION_OPTIONS,
} from '@/utils/personOptions';
import type { FieldKind } from './StepField';

type FixedField = {
  /**
   * Has to equal the template's key. It also becomes the name of the answer and part of its
   * draft's name, so a renamed key no longer finds drafts stored before. Two steps may share a
   * key, as with `telephone`, because the draft's name contains the step.
   */
  key: string;
  /**
   * Selects the input, the check and the conversion of digits. 'code' suits identifiers: their
   * digits are converted, but letters are allowed, as in 'A123'. 'number' refuses letters, and
   * 'text' leaves digits as typed.
   */
  kind: FieldKind;
  /**
   * A translation key, not a text, so that the label follows the language chosen while the form is
   * open.
   */
  label: TranslationKey;
  /**
   * 'label.enter' is a special case: getStepFields appends the label to it. Other keys are
   * translated as they are, and without a key the input has no placeholder.
   */
  placeholder?: TranslationKey;
  /**
   * For fields of the kind 'choice'. The `id` of an option is what gets stored as the answer.
   */
  choices?: readonly PersonOption[];
};

/**
 * Shortens the entries below. The arguments are positional, so a field with choices has to give a
 * placeholder as well.
 */
const field = (
  key: string,
  kind: FieldKind,
  label: TranslationKey,
  placeholder?: TranslationKey,
  choices?: readonly PersonOption[],
): FixedField => ({ key, kind, label, placeholder, choices });

/** The fields that every company can ask for, in the order of the form. */
export const FIXED_FIELDS: Partial<Record<StepKey, readonly FixedField[]>> = {
  personal_info: [
    field('photo_attachment', 'photo', 'update_photo'),
    field('full_name_en', 'text', 'full_name_in_english', 'label.placeholder.full_name_english'),
    field(
      'full_name_ar',
      'text',
      'full_name_in_arabic',
      'label.placeholder.enter_full_name_arabic',
    ),
    field('nationality_id', 'nationality', 'nationality', 'select_nationality'),
    field('personal_email', 'email', 'label.personal_email', 'placeholder.enter_email'),
    field('telephone', 'phone', 'label.phone_number', 'placeholder.phone_number'),
    field('gender', 'choice', 'gender', 'select_gender', GENDER_OPTIONS),
    field('marital_status', 'choice', 'marital_status', 'select_marital_status', MARITAL_STATUS),
    field('religion', 'choice', 'religion', 'select_religion', RELIGION_OPTIONS),
    field('date_of_birth', 'date', 'birthdate', 'select_birthdate'),
  ],
  passport: [
    field('passport_number', 'code', 'label.passport_number', 'label.enter'),
    field(
      'passport_issue_place',
      'text',
      'label.passport_issue_place',
      'label.passport_issue_place',
    ),
    field(
      'passport_issue_date',
      'date',
      'label.passport_issue_date_gregorian',
      'placeholder.select_date',
    ),
    field(
      'passport_expiry_date',
      'date',
      'label.passport_expiry_date_gregorian',
      'placeholder.select_date',
    ),
    field('passport_attachments', 'file', 'label.passport_attachment'),
  ],
  id_iqama: [
    field('document_number', 'code', 'label.idiqama_number', 'placeholder.enter_id_or_iqama'),
    field('iqama_issue_place', 'text', 'label.idiqama_issue_place'),
    field(
      'iqama_issue_date',
      'date',
      'label.id_or_iqama_issue_date_gregorian',
      'placeholder.select_date',
    ),
    field(
      'iqama_expiry_date',
      'date',
      'label.id_or_iqama_expiry_gregorian',
      'placeholder.select_date',
    ),
    field(
      'iqama_issue_date_hijri',
      'hijriDate',
      'label.id_or_iqama_issue_date_hijri',
      'date_formate',
    ),
    field('iqama_expiry_date_ar', 'hijriDate', 'label.id_or_iqama_expiry_hijri', 'date_formate'),
    field('id_iqama_attachments', 'file', 'label.id.iqama_attachment'),
  ],
  address: [
    field('building_number', 'number', 'label.building_number', 'label.enter_building_number'),
    field('street_name', 'text', 'label.enter_street_name', 'label.enter_street_name'),
    field('district', 'text', 'label.district', 'label.district'),
    field('saudi_city', 'text', 'label.city', 'label.city'),
    field('saudi_postal_code', 'code', 'label.postal_code', 'label.postal_code'),
    field('national_short_address', 'code', 'label.short_address', 'label.short_address'),
    ...KUWAIT_ADDRESS_FIELDS.map(({ key, label }) =>
      field(key, key === 'paci_number' ? 'code' : 'text', label, label),
    ),
    field('proof_attachment', 'file', 'label.proof_of_address-1'),
  ],
  address_in_home: [
    field('home_address1', 'text', 'label.address', 'label.placeholder.address'),
    field('home_city', 'text', 'label.town.city'),
    field('home_country', 'text', 'label.country'),
  ],
  emergency_contact: [
    field('name', 'text', 'label.name'),
    field('relationship', 'text', 'label.relationship'),
    field('address', 'text', 'label.address'),
    field('telephone', 'phone', 'label.telephone', 'placeholder.phone_number'),
  ],
};
