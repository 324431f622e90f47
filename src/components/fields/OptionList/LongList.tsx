import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { Divider } from './Divider';
import type { OptionListProps } from './OptionList';

/** Rows that stay visible above the chosen one, to show that it isn't the first. */
const BEFORE = 2;

type Props = OptionListProps<unknown> & { onLoad: () => void };

/** Renders only the visible rows, and opens at the chosen one. */
export function LongList({ rows, getKey, isChosen, renderRow, onLoad }: Props) {
  const chosen = rows.findIndex(isChosen);
  const list = useRef<FlashListRef<unknown>>(null);
  const rowsKey = `${rows.length} ${rows.length > 0 ? getKey(rows[0], 0) : ''}`;
  const shownKey = useRef(rowsKey);
  useEffect(() => {
    // The results of a search are shown from the first row.
    if (shownKey.current !== rowsKey) list.current?.scrollToOffset({ offset: 0, animated: false });
    shownKey.current = rowsKey;
  }, [rowsKey]);

  return (
    <FlashList
      ref={list}
      data={rows}
      onLoad={onLoad}
      keyExtractor={getKey}
      renderItem={({ item }) => renderRow(item)}
      ItemSeparatorComponent={Divider}
      initialScrollIndex={chosen > BEFORE ? chosen - BEFORE : undefined}
      maintainVisibleContentPosition={{ disabled: true }}
      keyboardShouldPersistTaps="handled"
    />
  );
}
