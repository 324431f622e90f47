import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/**
 * The greatest height that a section has had with cards. Placeholders and later cards take up as
 * much: for somebody who has scrolled to the end of the page, a lower row would move everything.
 */
export function useHighest(hasCards: boolean) {
  const [highest, setHighest] = useState(0);
  const follow = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    if (hasCards) setHighest((last) => Math.max(last, height));
  };
  return { highest, follow };
}
