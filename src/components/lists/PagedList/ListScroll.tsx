import { ScrollView, type ScrollViewProps } from 'react-native';

/**
 * Ignores scroll events of a hidden list: a browser reports a scroll to offset 0 when the list is
 * hidden, and the first rows would be rendered for nothing.
 */
export const ListScroll = ({ onScroll, ...others }: ScrollViewProps) => (
  <ScrollView
    {...others}
    // Reports every frame. By default, react-native-web reports only the first and the last event
    // of a scroll.
    scrollEventThrottle={1}
    onScroll={(event) => {
      if (event.nativeEvent.layoutMeasurement.height > 0) onScroll?.(event);
    }}
  />
);
