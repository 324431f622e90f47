import type { RecordQuery } from '@/components/frames/EmployeeRecordScreen/RecordContent';
import { getPaperFields } from '@/data/onboarding/employeeDocs';
import {
  isFieldRequired,
  type StepKey,
  type VisibleStep,
} from '@/data/onboarding/OnboardingTemplate';
import { useOnboardingTemplate } from '@/data/onboarding/useOnboardingTemplate';
import { useIsMultiEntityEnabled } from '@/data/permissions/organizationEntityParams';
import { getCallingCode } from '@/data/profile/getCallingCode';
import { useLookup } from '@/data/profile/useLookup';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import type { TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { getStepFields } from './getStepFields';
import type { StepField } from './StepField';

export type FormStep = {
  key: StepKey;
  label: string;
  fields: StepField[];
  /** The names of the answers, which are known before the fields have loaded. */
  names: string[];
  /**
   * The query of the company's list from which the step gets its fields, while there is no data.
   */
  missing?: RecordQuery;
  /** No field of the step is required. */
  canBeSkipped: boolean;
};

/** Used if the template has no label for the step. */
const STEP_LABELS: Record<StepKey, TranslationKey> = {
  personal_info: 'label.personal_info',
  passport: 'label.passport-1',
  id_iqama: 'label.id_iqama',
  address: 'label.address',
  address_in_home: 'label.address_in_home',
  emergency_contact: 'label.emergency_contact',
  additional_info: 'label.additional_info',
  employee_docs: 'label.employee_docs',
};

/**
 * Loads the steps with their fields. Two steps get their fields from lists of the company. While
 * such a list is missing, only its own step can't be filled in.
 */
export function useOnboardingForm() {
  const { t, locale } = useTranslation();
  const template = useOnboardingTemplate();
  const { isMultiEntityEnabled } = useIsMultiEntityEnabled();
  const entity = useCurrentUser((employee) => employee?.organization_entity_id);
  const country = useCurrentUser((employee) => employee?.entity_country_code);
  const params =
    isMultiEntityEnabled && entity ? { filter: { organization_entity_id: entity } } : {};
  const asks = (step: StepKey) => !!template.steps?.some(({ key }) => key === step);
  const customFields = useLookup('custom_fields', params, { enabled: asks('additional_info') });
  const fileTypes = useLookup('employment_file_types', params, { enabled: asks('employee_docs') });

  const { data: phoneCountries } = useLookup('countries');
  const callingCode = getCallingCode(country, phoneCountries);

  const lists = { customFields: customFields.data ?? [], fileTypes: fileTypes.data ?? [] };
  const sources = { additional_info: customFields, employee_docs: fileTypes };
  const toFormStep = (step: VisibleStep): FormStep => {
    const source = step.key in sources ? sources[step.key as keyof typeof sources] : undefined;
    return {
      key: step.key,
      label: step.label || t(STEP_LABELS[step.key]),
      fields: getStepFields(step, lists, { t, locale, callingCode }),
      names: step.fields.map(({ key }) =>
        step.key === 'employee_docs' ? getPaperFields(key).files : key,
      ),
      missing: source && !source.data ? source : undefined,
      canBeSkipped:
        !source?.isLoading && !step.fields.some(({ key }) => isFieldRequired(step.fields, key)),
    };
  };
  return {
    steps: (template.steps ?? []).map(toFormStep),
    lists,
    query: {
      ...template,
      // After the first failed request the form is shown, so that other steps can be filled in
      // during the retries.
      isLoading: template.isLoading || (customFields.isLoading && !customFields.failureCount),
    },
  };
}
