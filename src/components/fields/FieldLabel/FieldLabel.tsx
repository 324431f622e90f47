/*
 * Shows the label of a field, with a red star if the field is required. The star is a text of its
 * own beside the label and is hidden from screen readers, so the label is read without it.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Typography } from '@/design-system/Typography/Typography';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';

type Props = {
  label?: string;
  isRequired?: boolean;
  style?: StyleProp<TextStyle>;
  /** For the `aria-labelledby` of the input. */
  nativeID?: string;
};

export function FieldLabel({ label, isRequired = false, style, nativeID }: Props) {
  // Read before the early return, because hooks have to run in the same order in each render.
  const { theme } = useAppContext();
  // Without a label there is no star either, even if the field is required.
  if (!label) return null;
  return (
    <View style={styles.row}>
      <Typography
        nativeID={nativeID}
        variant="labelMedium"
        appearance="tertiary"
        style={[styles.label, style]}
      >
        {label.trim()}
      </Typography>
      {isRequired ? (
        <CustomText
          aria-hidden
          text="*"
          style={[TextStyles(theme).text14SemiBoldRed, styles.star]}
        />
      ) : null}
    </View>
  );
}

/**
 * The label may shrink, so a long one wraps and leaves room for the star.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: 8 },
  label: { flexShrink: 1, minWidth: 0 },
  // Not a space in the text, which would be on the wrong side of the star in Arabic.
  star: { marginStart: 4 },
});
