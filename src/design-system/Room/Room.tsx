import { useState } from 'react';
import { View, type ViewProps } from 'react-native';

type Props = ViewProps & {
  /** What decides on the content is still on its way. */
  isAwaited: boolean;
};

/**
 * Stays at least as high as it was while something was awaited: what stands below it doesn't move
 * when less comes than there was room for.
 */
export function Room({ isAwaited, style, ...others }: Props) {
  const [minHeight, setMinHeight] = useState(0);
  return (
    <View
      {...others}
      onLayout={({ nativeEvent }) => {
        if (isAwaited) setMinHeight(nativeEvent.layout.height);
      }}
      style={[style, { minHeight }]}
    />
  );
}
