import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { SCREEN_HEIGHT } from '../layout/screenSize';

/** Height of the buttons or tabs at the bottom of the screen, which hide the content below them. */
const BAR_HEIGHT = 64;

type Props = ViewProps & {
  /** The data that decides on the content is still loading. */
  isAwaited: boolean;
  /** There is no content below that could move, so the height isn't kept. */
  isLast?: boolean;
};

/**
 * Keeps the height that it had while loading as its minimum, so that the content below doesn't move
 * when less is loaded than the placeholders took up. When the content below is out of sight anyway,
 * the height isn't kept.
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
