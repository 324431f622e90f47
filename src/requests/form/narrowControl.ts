import type { Control, FieldValues } from 'react-hook-form';

/**
 * The control of a whole form, for fields that know a part of its values. The library's types allow
 * that only for a form without any others.
 */
export const narrowControl = <Part extends FieldValues, Whole extends Part>(
  control: Control<Whole>,
) => control as unknown as Control<Part>;
