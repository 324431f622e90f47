/*
 * Renders underlined text in the link colours of the theme. Two flags select the colour by name,
 * and the text itself takes no part in press handling.
 */
import { StyleSheet } from 'react-native';
import { useBaseThemedStyles } from '../styles/useBaseThemedStyles';
import { Typography, type TypographyProps } from '../Typography/Typography';

type Props = Omit<TypographyProps, 'appearance'> & {
  /** For links on a dark background. */
  onAccent?: boolean;
  /**
   * Changes only the colour. The element around the link has to stop the presses.
   */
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

/** A text that looks like a link. The `Pressable` around it handles presses. */
export function Link({ onAccent = false, disabled = false, style, ...others }: Props) {
  const { themedStyles } = useLinkThemedStyles();
  const colors = onAccent ? 'onAccent' : 'primary';
  // With both flags set, the name is `onAccentDisabled`. `appearance` comes after `others` and
  // stays `null`, so the colour is left to this style, while `decoration` is a default that the
  // caller can replace.
  return (
    <Typography
      decoration="underline"
      {...others}
      appearance={null}
      style={[themedStyles[`${colors}${disabled ? 'Disabled' : ''}`], style]}
    />
  );
}
