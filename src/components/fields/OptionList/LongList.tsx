import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { Divider } from './Divider';
import type { OptionListProps } from './OptionList';

/** Rows above the chosen one, which show that there are some. */
const BEFORE = 2;

type Props = OptionListProps<unknown> & { onLoad: () => void };

/** Draws only the rows near the screen, and opens where something is chosen already. */
export function LongList({ rows, getKey, isChosen, renderRow, onLoad }: Props) {
  const chosen = rows.findIndex(isChosen);
  const list = useRef<FlashListRef<unknown>>(null);
  const rowsKey = `${rows.length} ${rows.length > 0 ? getKey(rows[0], 0) : ''}`;
  const shownKey = useRef(rowsKey);
  useEffect(() => {
    // What a search finds starts with its first row.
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
