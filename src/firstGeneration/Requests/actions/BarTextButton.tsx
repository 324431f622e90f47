import { StyleSheet } from 'react-native';
import { CustomButton } from '@/components/fields/CustomButton/CustomButton';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';

type Props = {
  text: string;
  isSmall?: boolean;
  isLoading?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

/** A secondary button in the bar below a request. The buttons share the width of the bar. */
export function BarTextButton(props: Props) {
  const { theme } = useAppContext();
  return (
    <CustomButton
      {...props}
      style={[styles.button, { backgroundColor: theme.WHITE, borderColor: theme.GRAY300 }]}
      textStyle={TextStyles(theme).textSemiBold16GRAY700}
    />
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, paddingHorizontal: 2, borderWidth: 1 },
});
