/** Whether one of the texts holds what is searched for; everything does when nothing is. */
export function matchesFilterQuery(query: string, ...texts: (string | null | undefined)[]) {
  const wanted = query.trim().toLowerCase();
  return !wanted || texts.some((text) => text?.toLowerCase().includes(wanted));
}
