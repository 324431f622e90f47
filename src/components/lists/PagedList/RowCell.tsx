import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';

type Props = ViewProps & { index?: number };

/** Holds one row at its place in the list. */
export function RowCell({ index: _index, onLayout, ...others }: Props) {
  function measure(event: LayoutChangeEvent) {
    if (!onLayout) return;
    try {
      onLayout(event);
    } catch {
      // A list that got shorter behind another screen still measures the rows that have gone, and
      // the library fails on them.
    }
  }
  return <View {...others} onLayout={measure} />;
}
