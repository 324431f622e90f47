import type { CustomField } from '../profile/useLookup';

export type CustomFieldEmployeeAttribute = {
  custom_field_id: number;
  value: string | number | boolean | null;
  /** The option that was chosen from a list. */
  custom_field_option_id: number | null;
};

type Answers = Readonly<Record<string, unknown>>;

const YES = ['true', '1', 'yes'];

const isBlank = (answer: unknown) =>
  answer === undefined || answer === null || String(answer).trim() === '';

const isKept = (option: unknown) => (option as { _destroy?: boolean } | null)?._destroy !== true;

/**
 * Returns the options that are still chosen. An option that was removed stays in the list with a
 * mark (`_destroy`).
 */
export const getChosenOptions = (answer: unknown): unknown[] =>
  Array.isArray(answer) ? answer.filter(isKept) : [];

const getOptionValue = (option: unknown): unknown =>
  typeof option === 'object' && option !== null && 'value' in option ? option.value : option;

function convert(answer: unknown, type: string): string | number | boolean {
  if (answer instanceof Date) return answer.toISOString();
  if (type === 'Number') return Number(answer);
  if (type !== 'Boolean') return String(answer);
  return typeof answer === 'string' ? YES.includes(answer.trim().toLowerCase()) : Boolean(answer);
}

/**
 * One row for each answer; for lists, one row for each chosen option. Options without a numeric id
 * are left out.
 */
export function buildCustomFieldEmployeesAttributes(
  answers: Answers | null | undefined,
  customFields: readonly CustomField[] | null | undefined,
): CustomFieldEmployeeAttribute[] {
  return (customFields ?? []).flatMap(({ id, data_type: type }): CustomFieldEmployeeAttribute[] => {
    const answer = answers?.[id];
    if (type === 'MultiSelectList' || type === 'SingleSelectList') {
      const options =
        type === 'MultiSelectList' ? getChosenOptions(answer).map(getOptionValue) : [answer];
      return options
        .filter((option) => ['string', 'number'].includes(typeof option) && !isBlank(option))
        .map(Number)
        .filter(Number.isFinite)
        .map((option) => ({ custom_field_id: id, value: null, custom_field_option_id: option }));
    }
    return isBlank(answer)
      ? []
      : [{ custom_field_id: id, value: convert(answer, type), custom_field_option_id: null }];
  });
}
