/*
 * Draws the given rows as a menu inside a card sheet and passes the name of a pressed row to the
 * caller. It keeps no state and judges no rights: `getMenuRows` picks the rows, and
 * `RequestBottomView` filters them, holds the visibility and maps the chosen name to an action.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import type { TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { CardSheet } from './CardSheet';
import type { MenuRow } from './getBarButtons';

/**
 * Typed as a full `Record`, so a new `MenuRow` doesn't compile until it has an icon and a label
 * here.
 */
const ROWS: Record<MenuRow, { icon: string; labelKey: TranslationKey }> = {
  return: { icon: IconEnum.ClockRotateLeft, labelKey: 'return_for_correction' },
  approveOnBehalf: { icon: IconEnum.CircleCheck, labelKey: 'approve' },
  share: { icon: IconEnum.Share, labelKey: 'share' },
  cancel: { icon: IconEnum.Ban, labelKey: 'cancel_request' },
};

type Props = {
  isVisible: boolean;
  /**
   * Shown in this order. A name may occur only once, because it is also the React key.
   */
  rows: readonly MenuRow[];
  onClose: () => void;
  /**
   * A press only reports the row and leaves the menu open. The receiver has to close it, which
   * `RequestBottomView` does through `afterMenu` or `setOpen(undefined)`.
   */
  onChoose: (row: MenuRow) => void;
};

/** The menu with further actions on a request. */
export function MoreMenu({ isVisible, rows, onClose, onChoose }: Props) {
  const { t } = useTranslation();
  const text = TextStyles(useAppContext().theme);
  return (
    <CardSheet isVisible={isVisible} onClose={onClose}>
      <View role="menu" aria-label={t('label.more')}>
        {rows.map((row) => (
          <Pressable
            key={row}
            role="menuitem"
            onPress={() => onChoose(row)}
            style={({ pressed }) => [styles.row, pressed && styles.faded]}
          >
            <Icon icon={ROWS[row].icon} size={5} appearance="secondary" />
            <CustomText text={t(ROWS[row].labelKey)} style={text.textMedium16Gray700} />
          </Pressable>
        ))}
      </View>
    </CardSheet>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  faded: { opacity: 0.5 },
});
