/*
 * Given an interval, the row snaps by that fixed step and its cards get no props. Without one,
 * `onLayout` of the cards stores their widths in state, and each render derives the snap offsets
 * from them.
 */
import { useState } from 'react';
import type { LayoutChangeEvent, ScrollViewProps, ViewProps } from 'react-native';

export type Snapping = {
  strip: Pick<ScrollViewProps, 'snapToInterval' | 'snapToOffsets' | 'style'>;
  getCard: (index: number) => Pick<ViewProps, 'onLayout' | 'style'>;
};

/**
 * Makes a row snap to its cards: by `interval` where all have the same width, otherwise by their
 * measured widths.
 */
export function useSnapping(gap: number, interval?: number): Snapping {
  const [widths, setWidths] = useState<readonly number[]>([]);
  if (interval) return { strip: { snapToInterval: interval }, getCard: () => ({}) };

  const measure = (index: number, { nativeEvent }: LayoutChangeEvent) => {
    const { width } = nativeEvent.layout;
    // The same array for an unchanged width lets React skip a needless update.
    setWidths((last) =>
      last[index] === width ? last : Object.assign([...last], { [index]: width }),
    );
  };
  let end = 0;
  // Widths 100 and 120 with a gap of 8 give the offsets 0 and 108.
  const offsets = widths.map((width) => {
    const start = end;
    end += width + gap;
    return start;
  });
  return {
    strip: { snapToOffsets: offsets.length > 0 ? offsets : undefined },
    getCard: (index) => ({ onLayout: (event) => measure(index, event) }),
  };
}
