import { isRecord } from '@/utils/isRecord';
import type { CustomField } from '../profile/useLookup';
import { buildCustomFieldEmployeesAttributes } from './buildCustomFieldEmployeesAttributes';
import { type EmployeeDocEntry, getCompleteFiles } from './employeeDocs';
import { StepEnum, type StepKey } from './OnboardingTemplate';

/** The answers of one step, by the name of the field. */
export type StepAnswers = Record<string, unknown>;

/** The answers of all steps; empty steps are left out. */
export type FormValues = { [Key in StepKey]?: unknown };

export type OnboardingStepSubmission = {
  /** The employee's id. */
  id: number;
  /** The step that is on screen. */
  step_name: StepKey;
  onboarding_employee: Record<string, unknown>;
};

type CustomFields = readonly CustomField[] | null | undefined;

const isBlank = (value: unknown) =>
  value === undefined ||
  value === null ||
  value === '' ||
  (Array.isArray(value) && value.length === 0) ||
  (isRecord(value) && Object.keys(value).length === 0);

/** Inside a step, zero and "no" count as answers. */
export function isEmptyStepData(step: StepKey, value: unknown): boolean {
  if (!value) return true;
  if (step === 'employee_docs') {
    return !(
      Array.isArray(value) && value.some((entry: EmployeeDocEntry) => entry?.files?.length > 0)
    );
  }
  return isRecord(value) && Object.values(value).every(isBlank);
}

const getStepPart = (step: StepKey, values: FormValues, customFields: CustomFields) => {
  const value = values[step];
  if (step === 'additional_info') {
    const answers = isRecord(value) ? value : undefined;
    return {
      custom_field_employees_attributes: buildCustomFieldEmployeesAttributes(answers, customFields),
    };
  }
  if (step === 'employee_docs' && Array.isArray(value)) {
    return {
      employee_docs: value.filter(
        (entry: EmployeeDocEntry) => getCompleteFiles(entry?.files).length > 0,
      ),
    };
  }
  return value === undefined ? {} : { [step]: value };
};

/** The request body with which the service validates one step. */
export const createValidationParams = (
  id: number,
  step: StepKey,
  values: FormValues,
  customFields: CustomFields,
): OnboardingStepSubmission => ({
  id,
  step_name: step,
  onboarding_employee: getStepPart(step, values, customFields),
});

/** The request body that submits all steps. `step` is the one from which they are submitted. */
export const createSubmission = (
  id: number,
  step: StepKey,
  values: FormValues,
  customFields: CustomFields,
): OnboardingStepSubmission => ({
  id,
  step_name: step,
  onboarding_employee: Object.assign(
    {},
    ...Object.values(StepEnum).map((key) => getStepPart(key, values, customFields)),
  ),
});
