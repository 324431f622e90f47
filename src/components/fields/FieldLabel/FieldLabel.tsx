import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Typography } from '@/design-system/Typography/Typography';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';

type Props = {
  label?: string;
  isRequired?: boolean;
  style?: StyleProp<TextStyle>;
  /** Lets an input name the label as its own. */
  nativeID?: string;
};

export function FieldLabel({ label, isRequired = false, style, nativeID }: Props) {
  const { theme } = useAppContext();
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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: 8 },
  label: { flexShrink: 1, minWidth: 0 },
  // A blank in the text would stand behind the star in Arabic.
  star: { marginStart: 4 },
});
