/*
 * Maps items to keyed fragments with a separator before each one but the first: three items get
 * two lines, an empty list gives nothing.
 */
import { Fragment, type ReactNode } from 'react';
import { Separator } from '@/design-system/Separator/Separator';

type Props<Item> = {
  items: readonly Item[];
  /**
   * Must be unique within the list.
   */
  getKey: (item: Item, index: number) => string;
  renderItem: (item: Item) => ReactNode;
};

/** Entries of a section, separated by lines. */
export const SeparatedEntries = <Item,>({ items, getKey, renderItem }: Props<Item>) =>
  items.map((item, index) => (
    <Fragment key={getKey(item, index)}>
      {index > 0 ? <Separator /> : null}
      {renderItem(item)}
    </Fragment>
  ));
