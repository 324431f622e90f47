/*
 * Wraps its children in a bordered white box with a light shadow, as wide as its parent.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { appColors } from '@/design-system/palette/appColors';

type Props = { children?: ReactNode; containerStyle?: StyleProp<ViewStyle>; testId?: string };

const styles = StyleSheet.create({
  card: {
    width: '100%',
    backgroundColor: appColors.WHITE,
    borderRadius: 8,
    padding: 16,
    borderWidth: 0.2,
    borderColor: appColors.GRAY300,
    boxShadow: '0px 2px 3.84px rgba(16, 24, 40, 0.09)',
  },
});

/** The white card of first-generation screens. */
export function LegacyCard({ children, containerStyle, testId }: Props) {
  // The caller's style comes last and wins over the card's own: a `padding` of 0 there replaces
  // the 16.
  return (
    <View testID={testId} style={[styles.card, containerStyle]}>
      {children}
    </View>
  );
}
