import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { WebFrame } from '@/platform/webFrame';
import { MAPS_SIGN, type PunchMap } from './getPunchMap';

type Props = { map: PunchMap; title: string };

/** The map, or what is known without one: a frame doesn't tell whether it was reached, a picture does. */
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
