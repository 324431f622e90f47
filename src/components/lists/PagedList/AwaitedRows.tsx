import { Fragment, type ReactElement } from 'react';
import { View } from 'react-native';
import { useIsLong } from '../../messages/useIsLong';

type Props = { count: number; gap: number; renderRow: (index: number) => ReactElement };

/** Stands for the first rows, unless they come at once: drawing them would only hold these up. */
export function AwaitedRows({ count, gap, renderRow }: Props) {
  if (!useIsLong()) return null;
  return (
    <View style={{ gap }}>
      {Array.from({ length: count }, (_, index) => (
        <Fragment key={index}>{renderRow(index)}</Fragment>
      ))}
    </View>
  );
}
