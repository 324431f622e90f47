import type { AccordionType } from './accordionOptions';

/** Names of the open sections, the one opened last first. */
export type OpenItems = readonly string[];

type Rules = { type: AccordionType; collapsible: boolean };

export function getInitialOpenItems(
  defaultValue: string | readonly string[] | undefined,
  type: AccordionType,
): OpenItems {
  if (defaultValue === undefined) return [];
  const items = [defaultValue].flat();
  return type === 'single' ? items.slice(0, 1) : items;
}

/** Returns the same array when nothing changes. */
export function toggleOpenItem(open: OpenItems, item: string, { type, collapsible }: Rules) {
  if (open.includes(item)) {
    const isLast = type === 'single' && open.length === 1;
    return isLast && !collapsible ? open : open.filter((other) => other !== item);
  }
  return type === 'single' ? [item] : [item, ...open];
}
