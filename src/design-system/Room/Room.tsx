import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { SCREEN_HEIGHT } from '../layout/screenSize';

/** Buttons or tabs cover the lower edge of every screen that keeps room. */
const BAR_HEIGHT = 64;

type Props = ViewProps & {
  /** What decides on the content is still on its way. */
  isAwaited: boolean;
  /** Nothing stands below that could move: no room is kept. */
  isLast?: boolean;
};

/**
 * Stays at least as high as it was while something was awaited: what stands below it doesn't move
 * when less comes than there was room for. What is out of sight may move up: nobody has aimed at it.
 */
export function Room({ isAwaited, isLast = false, style, ...others }: Props) {
  const place = useRef<ComponentRef<typeof View>>(null);
  const [minHeight, setMinHeight] = useState(0);
  useEffect(() => {
    place.current?.measureInWindow((_x, y, _width, height) => {
      if (isAwaited) setMinHeight(height);
      else if (y + height >= SCREEN_HEIGHT - BAR_HEIGHT) setMinHeight(0);
    });
  }, [isAwaited]);
  return (
    <View
      {...others}
      ref={place}
      onLayout={({ nativeEvent }) => {
        if (isAwaited) setMinHeight(nativeEvent.layout.height);
      }}
      style={[style, { minHeight: isLast ? 0 : minHeight }]}
    />
  );
}
