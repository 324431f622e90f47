import { Fragment, type ReactElement } from 'react';
import { View } from 'react-native';
import { useIsLong } from '../../messages/useIsLong';

type Props = { count: number; gap: number; renderRow: (index: number) => ReactElement };

/**
 * Placeholders for the first rows. They appear only after a short wait, because rendering them
 * would delay rows that arrive at once.
 */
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
