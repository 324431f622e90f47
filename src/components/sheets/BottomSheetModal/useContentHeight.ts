import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** Of the handle above the content. */
export const HANDLE_HEIGHT = 20;

/** For a sheet as high as what it holds, which is measured as it slides in. */
export function useContentHeight(expected: number) {
  const [height, setHeight] = useState(expected);
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    setHeight(nativeEvent.layout.height + HANDLE_HEIGHT);
  return { height, measure };
}
