import { type ComponentRef, type RefObject, useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useMouseDrag } from './useMouseDrag';

type Row = ComponentRef<typeof ScrollView>;

type Props = Omit<ScrollViewProps, 'horizontal' | 'ref'> & { ref?: RefObject<Row | null> };

/**
 * A horizontal scroll view, for chips, pictures and cards. It can also be dragged with the mouse.
 */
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
