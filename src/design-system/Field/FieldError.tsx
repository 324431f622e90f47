/*
 * Shows the validation messages of a field beside an optional icon, or nothing if there are none.
 * Its row style has negative margins, so a message one line high takes no space of its own in the
 * field.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { getIconSizeStyle } from '../Icon/getIconSizeStyle';
import { Icon } from '../Icon/Icon';
import { Typography } from '../Typography/Typography';
import { ERROR_LINE_HEIGHT } from './errorLine';
import { useFieldThemedStyles } from './useFieldThemedStyles';
import {
  getValidationIcon,
  getValidationIconColor,
  getValidationTextStyleKey,
  type ValidationAppearance,
} from './validationAppearance';

/**
 * The text's line height must be the constant that the negative margins are calculated from, or a
 * message would move what is below it.
 */
const styles = StyleSheet.create({
  icon: { marginTop: 2 },
  text: { lineHeight: ERROR_LINE_HEIGHT },
});

type Message = string | null | undefined;
export type FieldErrors = Message | readonly Message[];

type Props = ViewProps & {
  errors?: FieldErrors;
  appearance?: ValidationAppearance;
  showIcon?: boolean;
};

/**
 * `Field` passes its optional props straight on. When they are `undefined`, the defaults here
 * apply: the error look, with an icon.
 */
export function FieldError({
  errors,
  appearance = 'error',
  showIcon = true,
  style,
  ...others
}: Props) {
  const { themedStyles, tokens } = useFieldThemedStyles('vertical');
  // Brings a single message and a list into the same form and drops empty entries: `['A', null,
  // 'B']` becomes `['A', 'B']`, and `undefined` becomes an empty list.
  const messages = [errors].flat().filter((message) => message);
  if (!messages.length) return null;

  // Bullets depend on the messages left after filtering, so a list with one real message has none.
  const bullet = messages.length > 1 ? '• ' : '';
  return (
    <View
      accessibilityRole="alert"
      accessibilityLiveRegion="polite"
      {...others}
      style={[themedStyles.validationRow, style]}
    >
      {showIcon ? (
        <Icon
          icon={getValidationIcon(appearance)}
          size={null}
          appearance={null}
          accessible={false}
          style={[
            getIconSizeStyle(tokens.dimensions.comp.field.validation.iconSize),
            styles.icon,
            { color: getValidationIconColor(tokens.colors.comp.field, appearance) },
          ]}
        />
      ) : null}
      <View style={themedStyles.validationMessages}>
        {messages.map((message) => (
          <Typography
            key={message}
            variant="bodySmall"
            appearance={null}
            style={[styles.text, themedStyles[getValidationTextStyleKey(appearance)]]}
          >
            {bullet + message}
          </Typography>
        ))}
      </View>
    </View>
  );
}
