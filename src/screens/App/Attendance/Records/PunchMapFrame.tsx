import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { WebFrame } from '@/platform/webFrame';
import { MAPS_SIGN, type PunchMap } from './getPunchMap';

type Props = { map: PunchMap; title: string };

/**
 * Shows the map if the map service can be reached, otherwise the coordinates. This is tested by
 * loading a picture, because a frame doesn't report whether its page has loaded.
 */
export function PunchMapFrame({ map, title }: Props) {
  const [isReached, setIsReached] = useState(false);
  useEffect(() => {
    Image.prefetch(MAPS_SIGN).then(
      () => setIsReached(true),
      () => undefined,
    );
  }, []);
  return (
    <>
      <WebFrame html={map.html} title={title} />
      {isReached ? (
        <View style={StyleSheet.absoluteFill}>
          <WebFrame url={map.url} title={title} isForeign />
        </View>
      ) : null}
    </>
  );
}
