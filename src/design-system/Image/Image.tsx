/*
 * Wraps the platform's image in a container and lays a spinner over it while it loads. `style`
 * goes to the image and `containerStyle` to the container.
 */
import { useState } from 'react';
import {
  ActivityIndicator,
  Image as PlatformImage,
  type ImageProps as PlatformImageProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { motion } from '@/platform/motion';
import { useBaseDesignTokens } from '../theme/TokenProvider';

export type ImageProps = PlatformImageProps & {
  /** Lets the style hold transitions of `motion.getTransition`. */
  isReanimated?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  loaderSize?: number;
};

/** An image with a spinner over it until it has loaded or failed for the first time. */
export function Image({
  isReanimated = false,
  containerStyle,
  loaderSize,
  onLoadEnd,
  ...others
}: ImageProps) {
  // Nothing sets this back to true, so a new source in a mounted image shows no spinner. A new
  // `key` would start over.
  const [isLoading, setIsLoading] = useState(true);
  const { tokens } = useBaseDesignTokens();
  const Picture = isReanimated ? motion.Image : PlatformImage;
  return (
    <View style={containerStyle}>
      <Picture
        {...others}
        onLoadEnd={() => {
          // `onLoadEnd` follows both success and failure, so a broken image doesn't leave the
          // spinner running. The caller's handler was taken out of `others` and must be called
          // here.
          onLoadEnd?.();
          setIsLoading(false);
        }}
      />
      {isLoading && (
        <ActivityIndicator
          color={tokens.colors.sys.icon.primary}
          size={loaderSize}
          style={styles.loader}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
