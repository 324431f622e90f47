import { StyleSheet } from 'react-native';
import { useBaseThemedStyles } from '../styles/useBaseThemedStyles';
import { Typography, type TypographyProps } from '../Typography/Typography';

type Props = Omit<TypographyProps, 'appearance'> & {
  /** For links on a dark ground. */
  onAccent?: boolean;
  disabled?: boolean;
};

export const useLinkThemedStyles = () =>
  useBaseThemedStyles('DS-Link', ({ colors }) => {
    const { primary, onAccent } = colors.comp.link.text;
    return StyleSheet.create({
      primary: { color: primary.default },
      primaryPressed: { color: primary.active },
      primaryDisabled: { color: primary.disabled },
      onAccent: { color: onAccent.default },
      onAccentPressed: { color: onAccent.active },
      onAccentDisabled: { color: onAccent.disabled },
    });
  });

/** The look of a link; the touchable around it takes the press. */
export function Link({ onAccent = false, disabled = false, style, ...others }: Props) {
  const { themedStyles } = useLinkThemedStyles();
  const colors = onAccent ? 'onAccent' : 'primary';
  return (
    <Typography
      decoration="underline"
      {...others}
      appearance={null}
      style={[themedStyles[`${colors}${disabled ? 'Disabled' : ''}`], style]}
    />
  );
}
