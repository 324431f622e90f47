/*
 * Turns a step of the company's template into the fields that StepForm renders and checks. The
 * template decides which fields appear and which are required, while the kind, label and options
 * come from the custom fields, the file types or FIXED_FIELDS. The two steps based on company
 * lists keep the template's order, the others that of FIXED_FIELDS. With an empty list such a step
 * has no fields, which is why useOnboardingForm reports the unfinished query separately.
 */
import { getPaperFields } from '@/data/onboarding/employeeDocs';
import { isFieldRequired, type VisibleStep } from '@/data/onboarding/OnboardingTemplate';
import type { CustomField, EmploymentFileType } from '@/data/profile/useLookup';
import type { Locale, Translate } from '@/i18n/i18n';
import { FIXED_FIELDS } from './fixedFields';
import type { FieldKind, StepField } from './StepField';

/** The company's own lists, from which two of the steps get their fields. */
export type CompanyLists = {
  customFields: readonly CustomField[];
  fileTypes: readonly EmploymentFileType[];
};

/**
 * `callingCode` is optional, because it may be unknown when the fields are built.
 */
type Words = { t: Translate; locale: Locale; callingCode?: string };

/**
 * Types that aren't listed become 'text'. A Boolean is a choice between yes and no, so that it can
 * also stay unanswered.
 */
const CUSTOM_KINDS: Record<string, FieldKind> = {
  MultiLineText: 'longText',
  Number: 'number',
  DateTime: 'date',
  SingleSelectList: 'choice',
  MultiSelectList: 'choices',
  Boolean: 'choice',
};

type Named = { name_en: string; name_ar?: string | null };

const isChosen = (kind: FieldKind) => kind === 'choice' || kind === 'choices';

function getCustomField(custom: CustomField, isRequired: boolean, { t, locale }: Words): StepField {
  // The Arabic name is used only in Arabic and only if it isn't empty: null or '' gives the
  // English one.
  const nameOf = ({ name_en, name_ar }: Named) => (locale === 'ar' && name_ar) || name_en;
  const kind = CUSTOM_KINDS[custom.data_type] ?? 'text';
  const label = nameOf(custom);
  const verb = t(isChosen(kind) ? 'label.select' : 'label.enter');
  // Values are strings throughout, so an option with the id 7 is stored as '7' and a yes as
  // 'true'.
  const options =
    custom.data_type === 'Boolean'
      ? [
          { value: 'true', label: t('label.yes') },
          { value: 'false', label: t('label.no') },
        ]
      : custom.custom_field_options?.map((option) => ({
          value: String(option.id),
          label: nameOf(option),
        }));
  // The id as a string equals the template's key, so hasStrandedAnswers finds the draft even
  // before the list has loaded.
  return {
    name: String(custom.id),
    kind,
    label,
    placeholder: kind === 'date' ? t('placeholder.select_date') : `${verb} ${label}`,
    isRequired,
    options,
  };
}

/**
 * Returns the fields of a step. Fields of the template that the client doesn't know are left out.
 */
export function getStepFields(step: VisibleStep, lists: CompanyLists, words: Words): StepField[] {
  const { t, callingCode } = words;
  const byKey = new Map(step.fields.map((field) => [field.key, field]));

  if (step.key === 'additional_info') {
    return step.fields.flatMap((asked) => {
      // The template holds ids as strings: a custom field with the id 12 matches the key '12'.
      const custom = lists.customFields.find(({ id }) => String(id) === asked.key);
      return custom ? [getCustomField(custom, isFieldRequired(step.fields, asked.key), words)] : [];
    });
  }

  if (step.key === 'employee_docs') {
    return step.fields.flatMap((asked) => {
      const type = lists.fileTypes.find(({ id }) => String(id) === asked.key);
      if (!type) return [];
      // One file type yields two answers, the files and their expiry date, each with its own name
      // derived from the id.
      const { files, expiry } = getPaperFields(type.id);
      const isRequired = isFieldRequired(step.fields, asked.key);
      const paper: StepField = { name: files, kind: 'files', label: type.name_i18n, isRequired };
      // `wantedWith` ties the date to the files, so findFault demands it only once a complete file
      // is attached.
      const date: StepField = {
        name: expiry,
        kind: 'date',
        label: t('label.file_expiry_date'),
        placeholder: t('placeholder.select_date'),
        isRequired,
        wantedWith: files,
      };
      return type.with_expiry_date ? [paper, date] : [paper];
    });
  }

  return (FIXED_FIELDS[step.key] ?? []).flatMap(({ key, kind, label, placeholder, choices }) => {
    const asked = byKey.get(key);
    if (!asked) return [];
    // For `passport_number` the placeholder joins the translations of 'label.enter' and of the
    // label. Only phone fields carry the calling code, which is where getStartCode looks for it.
    return [
      {
        name: key,
        kind,
        label: t(label),
        placeholder:
          placeholder === 'label.enter'
            ? `${t(placeholder)} ${t(label)}`
            : placeholder && t(placeholder),
        isRequired: isFieldRequired(step.fields, asked.key),
        options: choices?.map(({ id, label: text }) => ({ value: id, label: text })),
        ...(kind === 'phone' && { callingCode }),
      },
    ];
  });
}
