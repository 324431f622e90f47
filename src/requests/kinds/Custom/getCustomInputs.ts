/*
 * Turns a company's definitions, which are grouped by type, into rows of inputs for the form. Each
 * definition is first placed with its position and keys, then all types are merged and sorted by
 * position. Names, options and flags are carried along, so that drawing, checking and sending need
 * only these inputs.
 */
import type { CustomFields } from '@/data/requests/custom/CustomRequestType';

export type CustomFormField = {
  /** Where the form keeps the answer. */
  key: string;
  type: keyof CustomFields;
  name_en: string;
  name_ar: string;
  isOptional: boolean;
  isLong?: boolean;
  isMultiple?: boolean;
  options?: string[];
};

type Placed = { position: number; inputs: CustomFormField[] };

/** Rows of fields in the company's order; only a period has two fields in its row. */
export function getCustomInputs({
  date = [],
  attachment,
  text = [],
  number = [],
  multiple_choice = [],
  employees_selector = [],
}: CustomFields): CustomFormField[][] {
  const place = <Field extends { position?: number | null; is_optional?: boolean }>(
    type: keyof CustomFields,
    fields: Field[],
    describe: (field: Field) => Omit<CustomFormField, 'key' | 'type' | 'isOptional'>[],
  ) =>
    fields.flatMap((field, number): Placed[] => {
      const { position, is_optional: isOptional = false } = field;
      // A position that is missing or 0 takes the field out of the form.
      if (!position) return [];
      // Fields at the same position have answers of their own. None has more than two inputs.
      const before = fields.slice(0, number).filter((other) => other.position === position);
      // Each earlier field at the same position reserves two numbers. Two texts at position 2 get
      // 'text-2-0' and 'text-2-2', and a period at position 1 gets 'date-1-0' and 'date-1-1'. The
      // type in the key keeps different types at one position apart.
      const inputs = describe(field).map((input, index) => ({
        ...input,
        key: `${type}-${position}-${before.length * 2 + index}`,
        type,
        isOptional,
      }));
      return [{ position, inputs }];
    });
  // Without a position of its own the attachment gets -1, which passes the check in `place` and
  // sorts before every positive position.
  const files = attachment?.is_enabled
    ? place('attachment', [{ ...attachment, position: attachment.position || -1 }], () => [
        { name_en: '', name_ar: '' },
      ])
    : [];
  // The sort is stable, so at equal positions the order of this list decides: dates, attachment,
  // texts, numbers, choices, employees.
  return [
    ...place('date', date, (field) => [
      { name_en: field.start_date_name_en, name_ar: field.start_date_name_ar },
      ...(field.is_range
        ? [{ name_en: field.end_date_name_en ?? '', name_ar: field.end_date_name_ar ?? '' }]
        : []),
    ]),
    ...files,
    ...place('text', text, ({ name_en, name_ar, is_long }) => [
      { name_en, name_ar, isLong: is_long },
    ]),
    ...place('number', number, ({ name_en, name_ar }) => [{ name_en, name_ar }]),
    ...place('multiple_choice', multiple_choice, (field) => [
      {
        name_en: field.name_en,
        name_ar: field.name_ar,
        isMultiple: field.is_multiple,
        options: field.possible_values,
      },
    ]),
    ...place('employees_selector', employees_selector, ({ name_en, name_ar }) => [
      { name_en, name_ar },
    ]),
  ]
    .sort((one, other) => one.position - other.position)
    .map(({ inputs }) => inputs);
}
