import { StyleSheet, type ViewStyle } from 'react-native';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import type { Snapping } from './useSnapping';

const styles = StyleSheet.create({
  strip: { scrollSnapType: 'x mandatory', scrollPaddingInline: layoutPadding } as ViewStyle,
  card: { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
});

const SNAPPING: Snapping = {
  strip: { style: styles.strip },
  getCard: () => ({ style: styles.card }),
};

/** In a browser CSS scroll snapping does this, whatever the cards' widths and the direction. */
export const useSnapping = (): Snapping => SNAPPING;
