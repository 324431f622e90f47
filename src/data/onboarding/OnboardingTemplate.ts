/** The steps that this client can draw. */
export type StepKey =
  | 'personal_info'
  | 'passport'
  | 'id_iqama'
  | 'address'
  | 'address_in_home'
  | 'emergency_contact'
  | 'additional_info'
  | 'employee_docs';

export type OnboardingTemplateField = {
  /** Of a company's own question or kind of paper: its id. */
  key: string;
  label?: string;
  visibility?: boolean;
  required?: boolean;
  /** Shown and required, whatever the other two say. */
  mandatory?: boolean;
};

/** What a company wants to know of its new people, in the order in which it asks. */
export type OnboardingTemplateStep = {
  key: StepKey;
  label?: string | null;
  fields?: OnboardingTemplateField[] | null;
};

export type VisibleStep = OnboardingTemplateStep & { fields: OnboardingTemplateField[] };

export const isFieldRequired = ({ required, mandatory }: OnboardingTemplateField) =>
  required === true || mandatory === true;

/** While the service says so, there is nothing to do but wait. */
export const READY_FOR_REVIEW = 'ready_for_review';
