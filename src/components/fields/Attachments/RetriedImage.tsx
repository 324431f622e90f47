import { type StyleProp, View, type ViewStyle } from 'react-native';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { useFailedLoad } from '@/core/device/useFailedLoad';
import { Image, type ImageProps } from '@/design-system/Image/Image';

export type RetriedImageProps = Omit<ImageProps, 'source'> & {
  source: { uri?: string };
  /** Applied on top of `style` while the error is shown, which may need more room than the image. */
  failureStyle?: StyleProp<ViewStyle>;
};

/** An image that shows an error and a retry button if it can't be loaded. */
export function RetriedImage({ source, onError, failureStyle, ...others }: RetriedImageProps) {
  const { uri = '' } = source;
  const [failed, setFailed] = useFailedLoad();
  if (failed === uri) {
    return (
      <View style={[others.containerStyle, others.style as StyleProp<ViewStyle>, failureStyle]}>
        <LoadFailure isSmall error={undefined} onRetry={() => setFailed(undefined)} />
      </View>
    );
  }
  return (
    <Image
      {...others}
      source={source}
      onError={(event) => {
        onError?.(event);
        setFailed(uri);
      }}
    />
  );
}
