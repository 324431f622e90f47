import { type ComponentRef, type RefObject, useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useMouseDrag } from './useMouseDrag';

type Row = ComponentRef<typeof ScrollView>;

type Props = Omit<ScrollViewProps, 'horizontal' | 'ref'> & { ref?: RefObject<Row | null> };

/** What scrolls sideways: chips, pictures, cards. Finger, wheel, keyboard and mouse can pull it. */
export function Strip({ ref, ...props }: Props) {
  const own = useRef<Row>(null);
  const row = ref ?? own;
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
