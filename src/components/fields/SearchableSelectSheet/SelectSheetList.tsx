/*
 * Renders the rows of a select sheet as a virtualized radio list. What appears besides rows
 * depends on the query: while it has no data, the footer passes it to `LoadedPart`; otherwise an
 * empty list shows the no-results text, with a button to create the searched title if that is
 * possible. The two never appear together, as both depend on `isMissing`.
 */
import { FlashList } from '@shopify/flash-list';
import { use } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { keyboard } from '@/platform/keyboard';
import { LoadedPart } from '../../messages/LoadedPart/LoadedPart';
import { SheetScrollContext } from '../../sheets/BottomSheetModal/SheetScrollView';
import type { SelectSheetItem } from './SelectSheetItem';

export type ChoicesQuery = { data: unknown; error: unknown; refetch: () => unknown };

type Props<Item> = {
  /**
   * Their ids must differ as text, because `String(id)` is the key: 7 and "7" would collide.
   */
  rows: readonly Item[];
  query?: ChoicesQuery;
  /**
   * Compared by identity, so it must be the very object that is in `rows`; an equal copy wouldn't
   * be marked. It may be absent from `rows` when the search hides it.
   */
  selected: Item | undefined;
  onPick: (item: Item) => void;
  /** The searched title, if an item with it can be created. */
  newTitle?: string;
  /**
   * Offered only along with a non-empty `newTitle`, which it receives.
   */
  onCreateNew?: (title: string) => void;
};

/** The items of a select sheet. Without any, the list says so and may offer to create one. */
export function SelectSheetList<Item extends SelectSheetItem>({
  rows,
  query,
  selected,
  onPick,
  newTitle,
  onCreateNew,
}: Props<Item>) {
  const { t } = useTranslation();
  // A list without a query counts as loaded. With one, an empty array is truthy and so counts as
  // loaded too; only absent data, during loading or after a failure, keeps the no-results text
  // away.
  const isMissing = query !== undefined && !query.data;
  // The sheet supplies the scroll component through context, so that the list scrolls as part of
  // the sheet.
  const Scroll = use(SheetScrollContext);
  // `extraData` makes the list draw its rows again when only the selection changes, as `data` is
  // then the same. With taps persisting as "handled", the first tap on a row picks it even while
  // the keyboard is open.
  return (
    <FlashList
      data={rows}
      keyExtractor={({ id }) => String(id)}
      extraData={selected}
      renderItem={({ item }) => (
        <Pressable
          role="radio"
          aria-checked={item === selected}
          onPress={() => onPick(item)}
          style={({ pressed }) => [styles.row, (pressed || item === selected) && styles.selected]}
        >
          <Typography numberOfLines={1}>{item.title}</Typography>
          {item.metadata ? (
            <Typography variant="bodySmall" appearance="tertiary">
              {item.metadata}
            </Typography>
          ) : null}
        </Pressable>
      )}
      ListFooterComponent={
        isMissing ? (
          <View style={styles.empty}>
            <LoadedPart query={query}>{() => null}</LoadedPart>
          </View>
        ) : null
      }
      ListEmptyComponent={
        isMissing ? null : (
          <View style={styles.empty}>
            {newTitle && onCreateNew ? (
              <Button
                iconLeading={IconEnum.Plus}
                text={t('spend.expense_claim.my_expense_claims.modal.add_report.new_report', {
                  report_type: newTitle,
                })}
                onPress={() => onCreateNew(newTitle)}
              />
            ) : null}
            <Typography align="center" appearance="secondary">
              {t('spend.empty_state.no_results')}
            </Typography>
          </View>
        )
      }
      renderScrollComponent={Scroll}
      {...keyboard.closedByDrag}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.list}
    />
  );
}

/**
 * The list's padding is 8 less than the layout's and each row adds 8, so texts line up with the
 * layout while the selected background reaches 8 further on both sides.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: layoutPadding - 8, paddingBottom: 16 },
  row: { minHeight: 48, justifyContent: 'center', padding: 8, gap: 2, borderRadius: 6 },
  selected: { backgroundColor: appColors.SELECTED_BG },
  empty: { padding: 24, gap: 24 },
});
