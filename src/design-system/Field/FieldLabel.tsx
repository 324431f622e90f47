/*
 * Renders the label text of a field and, if the field is required, an indicator after it.
 */
import { View, type ViewProps } from 'react-native';
import { Typography } from '../Typography/Typography';
import { useFieldThemedStyles } from './useFieldThemedStyles';

type Props = ViewProps & { required?: boolean; requiredIndicator?: string };

/**
 * Ties the indicator to the last word, so a line break can't leave it alone on the next line. For
 * that, it also has to be nested in the label's own text.
 */
const NO_BREAK_SPACE = '\u00a0';

export function FieldLabel({
  children,
  required = false,
  requiredIndicator = '*',
  style,
  ...others
}: Props) {
  const { themedStyles } = useFieldThemedStyles('vertical');
  return (
    <View {...others} style={[themedStyles.labelRow, style]}>
      <Typography variant="labelMedium" appearance={null} style={themedStyles.labelText}>
        {children}
        {required ? (
          <Typography variant="labelMedium" appearance={null} style={themedStyles.requiredText}>
            {NO_BREAK_SPACE + requiredIndicator}
          </Typography>
        ) : null}
      </Typography>
    </View>
  );
}
