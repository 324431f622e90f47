import { type ComponentRef, useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useMouseDrag } from './useMouseDrag';

type Props = Omit<ScrollViewProps, 'horizontal' | 'ref'>;

/** What scrolls sideways: chips, pictures, cards. Finger, wheel, keyboard and mouse can pull it. */
export function Strip(props: Props) {
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  useMouseDrag(row);
  return (
    <ScrollView
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      {...props}
      ref={row}
      horizontal
    />
  );
}
