import { FlashList } from '@shopify/flash-list';
import { Divider } from './Divider';
import type { OptionListProps } from './OptionList';

/** Rows above the chosen one, which show that there are some. */
const BEFORE = 2;

type Props = OptionListProps<unknown> & { onLoad: () => void };

/** Draws only the rows near the screen, and opens where something is chosen already. */
export function LongList({ rows, getKey, isChosen, renderRow, onLoad }: Props) {
  const chosen = rows.findIndex(isChosen);
  return (
    <FlashList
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
