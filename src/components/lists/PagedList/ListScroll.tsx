import { ScrollView, type ScrollViewProps } from 'react-native';

/** In a browser a list that goes out of sight reports a scroll to its start, and would draw those rows. */
export const ListScroll = ({ onScroll, ...others }: ScrollViewProps) => (
  <ScrollView
    {...others}
    // With each frame: by itself, it would only tell where a scroll begins and ends.
    scrollEventThrottle={1}
    onScroll={(event) => {
      if (event.nativeEvent.layoutMeasurement.height > 0) onScroll?.(event);
    }}
  />
);
