export const REQUEST_DETAILS_LIST_SEPARATOR = '\n';

/** Joins several items to the value of one property, one item per line. */
export const joinListItems = <Item>(
  items: readonly Item[] | null | undefined,
  pick: (item: Item) => string | null | undefined,
): string => (items ?? []).map(pick).filter(Boolean).join(REQUEST_DETAILS_LIST_SEPARATOR);
