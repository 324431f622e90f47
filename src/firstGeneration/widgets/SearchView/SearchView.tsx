/*
 * Draws a search field whose text is owned by the caller: `value` comes in, and each edit goes out
 * through `onChangeText`. A clear button lies over the end of the field while there is text.
 * Pressing it calls `onSearchClear` alone, whereas deleting the last character calls
 * `onChangeText` with an empty text first and `onSearchClear` after it.
 */
import { StyleSheet, View } from 'react-native';
import { CustomTextInput } from '@/components/fields/CustomTextInput/CustomTextInput';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { images } from '@/design-system/images/images';
import { UXTapZone } from '@/design-system/layout/layoutConstants';
import { appColors } from '@/design-system/palette/appColors';
import { normalize } from '@/design-system/text/normalize';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';

type Props = {
  value: string;
  onChangeText: (text: string) => void;
  onSubmitEditing?: () => void;
  /** Called by the clear button. The caller has to empty `value`. */
  onSearchClear?: () => void;
};

/** The search field of first-generation lists, except those in a `PagedList`, which has its own. */
export function SearchView({ value, onChangeText, onSubmitEditing, onSearchClear }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <CustomTextInput
        IconLeft={images.ic_search}
        placeHolder={t('search')}
        accessibilityLabel={t('search')}
        enterKeyHint="search"
        value={value}
        onChangeText={(text) => {
          // This goes first, so a caller that resets its list in `onSearchClear` has already been
          // told of the empty text.
          onChangeText(text);
          // Without text there is no clear button, and nothing else tells that rows are left out.
          if (!text) onSearchClear?.();
        }}
        onSubmitEditing={onSubmitEditing}
        containerStyle={styles.field}
        style={value ? styles.besideButton : undefined}
      />
      {value ? (
        <Pressable
          role="button"
          aria-label={t('screen_reader.clear')}
          hitSlop={UXTapZone}
          onPress={() => onSearchClear?.()}
          style={styles.clear}
        >
          <IconCreator Icon={drawings.close} size={14} color={appColors.GRAY500} />
        </Pressable>
      ) : null}
    </View>
  );
}

/**
 * The clear button is 22 wide and sits 12 from the end, so it covers the last 34 of the field. The
 * end padding of 40 stops the text 6 before it.
 */
const styles = StyleSheet.create({
  row: { justifyContent: 'center' },
  field: { width: '100%', height: normalize(42) },
  besideButton: { paddingEnd: 40 },
  clear: {
    position: 'absolute',
    end: 12,
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    backgroundColor: appColors.GRAY200,
  },
});
