import { StyleSheet, type ViewStyle } from 'react-native';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { CAROUSEL_GAP } from './homeSharedStyles';
import type { Snapping } from './useSnapping';

/** Less at the end: a card that is wider than the room between both could rest anywhere in it. */
const scrollPaddingInline = `${layoutPadding}px ${layoutPadding - CAROUSEL_GAP}px`;

const styles = StyleSheet.create({
  strip: { scrollSnapType: 'x mandatory', scrollPaddingInline } as unknown as ViewStyle,
  card: { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
});

const SNAPPING: Snapping = {
  strip: { style: styles.strip },
  getCard: () => ({ style: styles.card }),
};

/** In a browser CSS scroll snapping does this, whatever the cards' widths and the direction. */
export const useSnapping = (): Snapping => SNAPPING;
