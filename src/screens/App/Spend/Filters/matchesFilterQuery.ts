/** Whether one of the texts holds what is searched for; everything does when nothing is. */
export function matchesFilterQuery(query: string, ...texts: (string | null | undefined)[]) {
  const wanted = query.trim().toLowerCase();
  return !wanted || texts.some((text) => text?.toLowerCase().includes(wanted));
}

/** Takes a value out of a list, or adds it at the end. */
export const toggle = <Value>(values: readonly Value[] | undefined = [], value: Value): Value[] =>
  values.includes(value) ? values.filter((other) => other !== value) : [...values, value];
