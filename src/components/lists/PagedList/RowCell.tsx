import { type ComponentRef, type Ref, useImperativeHandle, useRef } from 'react';
import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';
import { keepSize } from '@/platform/keptSize';

type Cell = ComponentRef<typeof View>;
type Props = ViewProps & { index?: number; ref?: Ref<Cell> };

/** Holds one row at its place in the list. */
export function RowCell({ index: _index, onLayout, ref, ...others }: Props) {
  const cell = useRef<Cell>(null);
  useImperativeHandle(ref, () => keepSize(cell.current as Cell), []);
  function measure(event: LayoutChangeEvent) {
    if (!onLayout) return;
    try {
      onLayout(event);
    } catch {
      // A list that got shorter behind another screen still measures the rows that have gone, and
      // the library fails on them.
    }
  }
  return <View {...others} ref={cell} onLayout={measure} />;
}
