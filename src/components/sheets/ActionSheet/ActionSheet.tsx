/*
 * Shows a card with two groups, the titled actions and a separate cancel row, inside an
 * `AppModal`. The caller owns `isVisible`: rows and the modal only ask to close through `onClose`,
 * and the card slides out once the caller has turned `isVisible` false.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { AppModal } from '../AppModal/AppModal';

/**
 * `text` is also the React key of the row, so it has to be unique within one sheet.
 */
export type Action = { text: string; onPress: () => void };

type Props = {
  isVisible: boolean;
  title: string;
  actions: readonly Action[];
  onClose: () => void;
};

/** A list of actions below a title, with a cancel button. */
export function ActionSheet({ isVisible, title, actions, onClose }: Props) {
  const { bottom } = useSafeAreaInsets();
  const { t } = useTranslation();
  const text = TextStyles(useAppContext().theme);

  return (
    <AppModal isVisible={isVisible} onClose={onClose}>
      <View style={[styles.sheet, { paddingBottom: bottom + 12 }]}>
        <View role="menu" aria-label={title} style={styles.group}>
          <CustomText text={title} style={[text.textMedium14Gray500, styles.title]} />
          {actions.map((action) => (
            <Row
              key={action.text}
              role="menuitem"
              onPress={() => {
                // Closing comes first, so that whatever state the action sets, such as opening
                // another sheet, isn't overwritten by `onClose`. When `isVisible` turns false,
                // `AppModal` covers the card, which keeps the second press of a double press from
                // running the action twice.
                onClose();
                action.onPress();
              }}
            >
              <CustomText text={action.text} style={[text.textMedium16Gray700, styles.action]} />
            </Row>
          ))}
        </View>
        <View style={styles.group}>
          <Row role="button" isFirst onPress={onClose}>
            <CustomText text={t('cancel')} style={[text.textMedium16Gray700, styles.text]} />
          </Row>
        </View>
      </View>
    </AppModal>
  );
}

type RowProps = {
  role: 'menuitem' | 'button';
  isFirst?: boolean;
  onPress: () => void;
  children: React.ReactNode;
};

/**
 * The dividing line is drawn on top of a row. The first action has one too, to part it from the
 * title, while the cancel row stands alone in its group and passes `isFirst` to go without.
 */
const Row = ({ isFirst, ...others }: RowProps) => (
  <Pressable
    style={({ pressed }) => [styles.row, !isFirst && styles.line, pressed && styles.pressed]}
    {...others}
  />
);

/**
 * `overflow: 'hidden'` clips the pressed background of the outer rows to the rounded corners of
 * their group.
 */
const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 12, gap: 8 },
  group: { backgroundColor: appColors.WHITE, borderRadius: 16, overflow: 'hidden' },
  title: { textAlign: 'center', paddingHorizontal: 16, paddingVertical: 14 },
  row: { minHeight: 56, padding: 12, justifyContent: 'center' },
  line: { borderTopWidth: 1, borderTopColor: appColors.GRAY200 },
  pressed: { backgroundColor: appColors.GRAY50 },
  text: { textAlign: 'center' },
  action: { textAlign: 'center', color: appColors.PRIMARY_COLOR },
});
