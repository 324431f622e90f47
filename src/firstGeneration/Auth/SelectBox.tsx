/*
 * Lays out a bordered row with a leading element, a title and a chevron, all inside one Pressable.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { drawings } from '@/design-system/images/drawings';
import { Picture } from '@/design-system/images/Picture';
import { globalStyles } from '@/design-system/layout/globalStyles';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';

/**
 * The leading element comes ready-made, so the row needs no knowledge of it;
 * OrganisationListScreen passes a CompanyLogo.
 */
type Props = { title: string; leading: ReactNode; onSelect: () => void };

/** One option of several. A press anywhere on it chooses it. */
export function SelectBox({ title, leading, onSelect }: Props) {
  // The title is cut to one line on screen, but as aria-label it reaches screen readers in full.
  const { theme } = useAppContext();
  return (
    <Pressable
      accessibilityRole="button"
      aria-label={title}
      onPress={onSelect}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {leading}
      <CustomText
        text={title}
        numberOfLines={1}
        style={[TextStyles(theme).textSemiBold18GrayUtility700, styles.title]}
      />
      <Picture source={drawings.chevronRight} style={globalStyles.chevronIcon} />
    </Pressable>
  );
}

/**
 * The flex of title takes the free width, which keeps the chevron at the far edge and makes a long
 * title shorten instead of pushing it out. The pressed style comes after row, so its background
 * replaces the white one.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: appColors.BORDER,
    backgroundColor: appColors.WHITE,
  },
  pressed: { backgroundColor: appColors.GRAY50 },
  title: { flex: 1 },
});
