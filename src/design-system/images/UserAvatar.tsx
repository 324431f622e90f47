/*
 * Shows a person's photo over a placeholder that stays until the photo has loaded. Load and
 * failure are remembered as addresses rather than flags, so a new `url` makes the old results
 * irrelevant without a reset.
 */
import { useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useFailedLoad } from '@/core/device/useFailedLoad';
import { images } from './images';
import { Picture } from './Picture';

type Props = { url?: string | null; style?: StyleProp<ViewStyle> };

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  fill: { width: '100%', height: '100%' },
});

/** For an employee without a photo, the service returns the address of `missing.png`. */
const hasPhoto = (url: string | null | undefined): url is string =>
  Boolean(url) && !url?.endsWith('missing.png');

export function UserAvatar({ url, style }: Props) {
  // After `a.png` has loaded, a change to `b.png` no longer matches, so the placeholder returns at
  // once. If `b.png` fails, the image is removed and the placeholder remains.
  const [loadedUrl, setLoadedUrl] = useState<string>();
  const [failedUrl, setFailedUrl] = useFailedLoad();
  return (
    <View style={[styles.frame, style]}>
      {loadedUrl !== url || !hasPhoto(url) ? (
        <Picture source={images.userPlaceHolder} style={[StyleSheet.absoluteFill, styles.fill]} />
      ) : null}
      {hasPhoto(url) && failedUrl !== url ? (
        <Image
          key={url}
          source={{ uri: url }}
          resizeMode="contain"
          style={styles.fill}
          onLoad={() => setLoadedUrl(url)}
          onError={() => setFailedUrl(url)}
        />
      ) : null}
    </View>
  );
}
