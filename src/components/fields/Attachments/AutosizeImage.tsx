import { useState } from 'react';
import { type ImageStyle, Image as PlatformImage } from 'react-native';
import { Image, type ImageProps } from '@/design-system/Image/Image';
import { motion } from '@/platform/motion';

/** Width by height of the pictures seen since the start, so that a known one does not jump. */
const ratios = new Map<string, number>();

const TRANSITION = motion.getTransition(['aspectRatio'], 300) as ImageStyle;

type Props = Omit<ImageProps, 'source'> & { source: { uri?: string } };

/** An image that takes the proportions of the picture that it loads; a new one starts square. */
export function AutosizeImage({ source, style, onLoad, ...others }: Props) {
  const { uri = '' } = source;
  const [ratio, setRatio] = useState(ratios.get(uri) ?? 1);
  return (
    <Image
      resizeMode="contain"
      isReanimated
      {...others}
      source={source}
      style={[style, { aspectRatio: ratio }, TRANSITION]}
      onLoad={(event) => {
        onLoad?.(event);
        // The event itself tells the size on a phone only.
        PlatformImage.getSize(uri, (width, height) => {
          ratios.set(uri, width / height);
          setRatio(width / height);
        });
      }}
    />
  );
}
