/*
 * Draws a small pressable row of a translated label and an arrow, and leaves the navigation to
 * `onPress`. The arrow points up and to the right, so it is mirrored in right-to-left to point
 * towards the end of the line there as well.
 */
import { StyleSheet } from 'react-native';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { UXTapZone } from '@/design-system/layout/layoutConstants';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { direction } from '@/platform/direction';
import { Pressable } from '@/platform/pressable';

type Props = { testID?: string; onPress: () => void };

/** The link from a section of home to the complete list. */
export function ViewAll({ testID, onPress }: Props) {
  const { t } = useTranslation();
  const text = TextStyles(useAppContext().theme);
  return (
    <Pressable
      role="button"
      testID={testID}
      hitSlop={UXTapZone}
      onPress={onPress}
      style={styles.row}
    >
      <CustomText text={t('label.view_all')} style={text.textMedium14Primary600} />
      <IconCreator
        Icon={drawings.arrowUpRight}
        size={16}
        color={appColors.PRIMARY600}
        style={direction.isRTL && layoutSharedStyles.flipX}
      />
    </Pressable>
  );
}

/**
 * Of the minimum height of 44, the two margins of -12 take back 24, so the row claims only 20 in
 * the layout around it. Change height and margins together, or the content above and below shifts.
 */
const styles = StyleSheet.create({
  // High enough to be pressed easily. The negative margins keep the surrounding content in its
  // place.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 44,
    marginVertical: -12,
  },
});
