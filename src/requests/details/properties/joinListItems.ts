export const REQUEST_DETAILS_LIST_SEPARATOR = '\n';

/** Several things in the value of one property, one a line. */
export const joinListItems = <Item>(
  items: readonly Item[] | null | undefined,
  pick: (item: Item) => string | null | undefined,
): string => (items ?? []).map(pick).filter(Boolean).join(REQUEST_DETAILS_LIST_SEPARATOR);
