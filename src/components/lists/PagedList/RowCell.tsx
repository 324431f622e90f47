import { type ComponentRef, type Ref, useImperativeHandle, useRef } from 'react';
import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';
import { keepSize } from '@/platform/keptSize';

type Cell = ComponentRef<typeof View>;
type Props = ViewProps & { index?: number; ref?: Ref<Cell> };

/** The view in which the list positions a row. */
export function RowCell({ index: _index, onLayout, ref, ...others }: Props) {
  const cell = useRef<Cell>(null);
  useImperativeHandle(ref, () => keepSize(cell.current as Cell), []);
  function measure(event: LayoutChangeEvent) {
    if (!onLayout) return;
    try {
      onLayout(event);
    } catch {
      // When a hidden list has become shorter, the library still measures the removed rows and
      // throws.
    }
  }
  return <View {...others} ref={cell} onLayout={measure} />;
}
