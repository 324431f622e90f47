import { useState } from 'react';
import { type ImageStyle, Image as PlatformImage } from 'react-native';
import { motion } from '@/platform/motion';
import { RetriedImage, type RetriedImageProps } from './RetriedImage';

type Size = { width: number; height: number };

/**
 * Sizes of all images loaded since the start, so that they have the right height at once the next
 * time.
 */
const sizes = new Map<string, Size>();

const TRANSITION = motion.getTransition(['aspectRatio'], 300) as ImageStyle;

type Props = RetriedImageProps & {
  /** If false, the image is never drawn wider than it is. */
  isEnlarged?: boolean;
};

/** An image that takes the proportions of the picture that it loads; a new one starts square. */
export function AutosizeImage({ source, style, onLoad, isEnlarged = true, ...others }: Props) {
  const { uri = '' } = source;
  const [size, setSize] = useState(sizes.get(uri));
  return (
    <RetriedImage
      resizeMode="contain"
      isReanimated
      {...others}
      source={source}
      style={[
        !isEnlarged && { maxWidth: size?.width },
        style,
        { aspectRatio: size ? size.width / size.height : 1 },
        TRANSITION,
      ]}
      onLoad={(event) => {
        onLoad?.(event);
        // The event itself tells the size on a phone only.
        PlatformImage.getSize(uri, (width, height) => {
          sizes.set(uri, { width, height });
          setSize({ width, height });
        });
      }}
    />
  );
}
