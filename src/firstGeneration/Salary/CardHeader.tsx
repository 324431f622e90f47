/*
 * Puts a title and a pressable link with an arrow in one row, for the loan and payslip cards. The
 * title takes the width that is left, which pushes the link to the end of the row. `onNavigate`
 * goes straight to the link, so the owner of the card decides where it leads.
 */
import { StyleSheet, View } from 'react-native';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { Pressable } from '@/platform/pressable';
import { isLocaleIsAR } from '@/utils/isLocaleIsAR';

type Props = { title: string; linkText: string; onNavigate?: () => void };

/** The header of a card with the latest record, and a link to all records. */
export function CardHeader({ title, linkText, onNavigate }: Props) {
  const text = TextStyles(useAppContext().theme);
  // A row layout mirrors itself in right-to-left languages but an image doesn't, so the arrow is
  // flipped separately for Arabic.
  return (
    <View style={styles.header}>
      <CustomText
        text={title}
        role="heading"
        style={[text.textSemiBold16GRAY900, layoutSharedStyles.flex]}
      />
      <Pressable
        role="button"
        hitSlop={12}
        onPress={onNavigate}
        style={({ pressed }) => [styles.link, pressed && styles.pressed]}
      >
        <CustomText text={linkText} style={text.textMedium14GRAY600} />
        <Picture
          source={images.rightArrow}
          size={14}
          color={appColors.GRAY600}
          style={isLocaleIsAR() && layoutSharedStyles.flipX}
        />
      </Pressable>
    </View>
  );
}

/**
 * `pressed` is merged over `link` only during a press, as `Pressable` calls its style function
 * with the current press state.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, marginBottom: 16 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  pressed: { opacity: 0.6 },
});
