import type { FieldValues, Resolver } from 'react-hook-form';

/** Lets a form say what a plain function finds wrong with its values, by field. */
export const toResolver =
  <Values extends FieldValues>(
    findFaults: (values: Values) => Partial<Record<keyof Values, string>>,
  ): Resolver<Values> =>
  (values) => {
    const faults = Object.entries(findFaults(values));
    if (faults.length === 0) return { values, errors: {} };
    const errors = faults.map(([name, message]) => [name, { type: 'validate', message }]);
    return { values: {}, errors: Object.fromEntries(errors) };
  };
