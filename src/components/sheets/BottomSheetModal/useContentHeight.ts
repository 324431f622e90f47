import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** Height of the handle above the content. */
export const HANDLE_HEIGHT = 20;

/**
 * The height of a sheet that fits its content: `expected` until `measure` has been called by
 * `onLayout`.
 */
export function useContentHeight(expected: number) {
  const [height, setHeight] = useState(expected);
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    setHeight(nativeEvent.layout.height + HANDLE_HEIGHT);
  return { height, measure };
}
