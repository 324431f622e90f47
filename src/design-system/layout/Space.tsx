/*
 * An empty view as a gap; a size left out stays undefined.
 */
import { type DimensionValue, View } from 'react-native';

type Props = { width?: DimensionValue; height?: DimensionValue };

export function Space({ width, height }: Props) {
  return <View style={{ width, height }} />;
}
