/*
 * The sheet in which an item of a drop-down is picked, with an optional search field and footer.
 * The caller owns the open state and the choice; only the search text and the way the sheet was
 * opened are kept here. The items pass through `searchOptions` to the list, and a pressed row goes
 * to `onChoose`.
 */
import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { deviceDimensions } from '@/design-system/layout/deviceDimensions';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { PickerSheet } from '../../sheets/PickerSheet/PickerSheet';
import { CustomTextInput } from '../CustomTextInput/CustomTextInput';
import { OptionList } from '../OptionList/OptionList';
import { OptionRow } from '../OptionList/OptionRow';
import { getText, type OptionField, searchOptions } from './options';

export type DropDownSheetProps<Item extends object> = {
  isOpen: boolean;
  setIsOpen: (isOpen: boolean) => void;
  title?: string;
  items: readonly Item[];
  itemValue: OptionField<Item>;
  itemLabel: OptionField<Item>;
  itemOptionLabel?: OptionField<Item>;
  /**
   * Compared with the rows by its `itemValue`, so it may be another object than the one in
   * `items`.
   */
  choice?: Item;
  hasSearch: boolean;
  /**
   * Takes the place of the list and of the message about no results; the search field and the
   * footer stay.
   */
  content?: ReactElement;
  footer?: (setIsOpen: (isOpen: boolean) => void) => ReactElement;
  /**
   * The sheet doesn't close itself after a press on a row: the caller does that with `setIsOpen`.
   */
  onChoose: (item: Item) => void;
};

export function DropDownSheet<Item extends object>({
  isOpen,
  setIsOpen,
  title,
  items,
  itemValue,
  itemLabel,
  itemOptionLabel,
  choice,
  hasSearch,
  content,
  footer,
  onChoose,
}: DropDownSheetProps<Item>) {
  const { t } = useTranslation();
  const [search, setSearch] = useState('');
  // Remembers whether `content` was there when `isOpen` turned true. The answer is kept while the
  // sheet is open, so the height stays fixed when the list replaces the content, and it is also
  // kept on closing, so the sheet doesn't change its size on the way out.
  const [opening, setOpening] = useState({ isOpen, isAwaited: false });
  if (opening.isOpen !== isOpen) {
    // Setting state while rendering is allowed because the condition above is false in the
    // repeated render; without it the component would render forever.
    setOpening({ isOpen, isAwaited: isOpen ? !!content : opening.isAwaited });
  }
  const rows = searchOptions(items, search, [itemLabel, itemOptionLabel]);
  // Without the check for undefined, rows that lack the field would all count as chosen while
  // there is no choice.
  const isChosen = (item: Item) =>
    choice?.[itemValue] !== undefined && item[itemValue] === choice[itemValue];

  return (
    <PickerSheet
      isVisible={isOpen}
      title={title}
      onClose={() => setIsOpen(false)}
      // The fixed height keeps the header in place when the rows load and when a search leaves
      // fewer.
      style={[styles.sheet, (hasSearch || opening.isAwaited) && styles.fixed]}
    >
      {hasSearch ? (
        <View style={styles.search}>
          <CustomTextInput
            value={search}
            onChangeText={setSearch}
            placeHolder={t('label.search')}
            aria-label={t('label.search')}
            enterKeyHint="search"
            autoCorrect={false}
          />
        </View>
      ) : null}
      {content ?? (
        <OptionList
          rows={rows}
          count={items.length}
          // Values may repeat, as the calling codes of countries do.
          getKey={(item, index) => `${index} ${getText(item, itemValue)}`}
          isChosen={isChosen}
          renderRow={(item) => (
            <OptionRow
              text={getText(item, itemLabel)}
              detail={getText(item, itemOptionLabel)}
              isChosen={isChosen(item)}
              onPress={() => onChoose(item)}
            />
          )}
        />
      )}
      {!content && rows.length === 0 ? (
        <Typography align="center" appearance="tertiary" style={styles.nothing}>
          {t('description.no_results_found')}
        </Typography>
      ) : null}
      {footer?.(setIsOpen)}
    </PickerSheet>
  );
}

/**
 * Worked out once, when the module loads: a height of 800 gives 480.
 */
const MAX_HEIGHT = deviceDimensions.DEVICE_HEIGHT * 0.6;

const styles = StyleSheet.create({
  sheet: { maxHeight: MAX_HEIGHT },
  fixed: { height: MAX_HEIGHT },
  search: { padding: 12, paddingBottom: 4 },
  nothing: { padding: 24, paddingBottom: 48 },
});
