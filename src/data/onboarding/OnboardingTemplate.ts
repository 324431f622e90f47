/** The steps that this client can show, in the order in which they are submitted. */
export const StepEnum = {
  personal_info: 'personal_info',
  passport: 'passport',
  id_iqama: 'id_iqama',
  address: 'address',
  address_in_home: 'address_in_home',
  emergency_contact: 'emergency_contact',
  additional_info: 'additional_info',
  employee_docs: 'employee_docs',
} as const;
export type StepKey = keyof typeof StepEnum;

export type OnboardingTemplateField = {
  /** The name of the field; for the company's own questions and document types, their id. */
  key: string;
  label?: string;
  visibility?: boolean;
  required?: boolean;
  /** Shown and required, whatever `visibility` and `required` say. */
  mandatory?: boolean;
};

/** One step of the information that a company asks its new employees for. */
export type OnboardingTemplateStep = {
  key: StepKey;
  label?: string | null;
  fields?: OnboardingTemplateField[] | null;
};

export type VisibleStep = OnboardingTemplateStep & { fields: OnboardingTemplateField[] };

type Fields = readonly OnboardingTemplateField[] | null | undefined;

const findField = (fields: Fields, key: string) =>
  Array.isArray(fields) ? fields.find((field) => field.key === key) : undefined;

export function isFieldVisible(fields: Fields, key: string): boolean {
  const field = findField(fields, key);
  return field?.visibility === true || field?.mandatory === true;
}

export function isFieldRequired(fields: Fields, key: string): boolean {
  const field = findField(fields, key);
  return field?.required === true || field?.mandatory === true;
}

/**
 * The onboarding status after the submission: the company reviews it, and the employee can only
 * wait.
 */
export const READY_FOR_REVIEW = 'ready_for_review';
