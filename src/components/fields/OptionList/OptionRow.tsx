/*
 * Draws one option of a picker as a pressable row with its text, an optional detail and a check
 * mark. It keeps no state: `isChosen` comes from the caller, which has to change it after
 * `onPress`. A chosen radio row differs by its mark alone, whereas a chosen check box row is also
 * filled and gets white text.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { focus } from '@/platform/focus';

type Props = {
  text: string;
  /** Rendered at the end of the row. */
  detail?: string;
  isChosen: boolean;
  /** Several may be chosen: a check box instead of a radio button. */
  isOneOfSeveral?: boolean;
  onPress: () => void;
};

export function OptionRow({ text, detail, isChosen, isOneOfSeveral = false, onPress }: Props) {
  const { theme } = useAppContext();
  const textStyles = TextStyles(theme);
  // Decides the fill, the text style and the colour of the mark together, so that light text never
  // lands on a light row.
  const isDark = isOneOfSeveral && isChosen;
  const resting = isOneOfSeveral
    ? textStyles.textRegular16Blackish
    : textStyles.textMedium16Blackish;
  // Used for the text and the detail alike, so both turn white on a filled row.
  const style = isDark ? textStyles.textRegular16White : resting;
  return (
    <Pressable
      role={isOneOfSeveral ? 'checkbox' : 'radio'}
      aria-checked={isChosen}
      {...focus.pressOnSpace}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        isDark && { backgroundColor: theme.PRIMARY500 },
        pressed && { backgroundColor: isDark ? theme.PRIMARY700 : theme.GRAY50 },
      ]}
    >
      <CustomText text={text} style={[style, styles.text]} />
      {detail ? <CustomText text={detail} style={style} /> : null}
      <View style={styles.mark}>
        {isChosen ? (
          <IconCreator
            Icon={drawings.check}
            size={20}
            color={isDark ? theme.WHITE : theme.PRIMARY700}
          />
        ) : null}
      </View>
    </Pressable>
  );
}

/**
 * `mark` keeps its width of 20 while it is empty, so the text doesn't shift when the row is
 * chosen.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 16,
    paddingVertical: 12,
    // The focus ring is inside the row: the list would cut off one around it.
    outlineOffset: -3,
  },
  text: { flex: 1 },
  mark: { width: 20 },
});
