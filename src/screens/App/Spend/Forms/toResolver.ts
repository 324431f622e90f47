import type { FieldValues, Resolver } from 'react-hook-form';

/** Creates a form's resolver from a function that returns the errors by field. */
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
