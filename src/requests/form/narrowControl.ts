import type { Control, FieldValues } from 'react-hook-form';

/**
 * Casts the control of a form for components that use only a part of its values, which the types of
 * the library don't allow.
 */
export const narrowControl = <Part extends FieldValues, Whole extends Part>(
  control: Control<Whole>,
) => control as unknown as Control<Part>;
