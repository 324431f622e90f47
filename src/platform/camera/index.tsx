/*
 * Shows the back camera through expo-camera once permission is granted, and renders nothing until
 * then. A refused permission is requested again on mount; once it is granted, the view mounts,
 * reports that it runs and then gets a picture size chosen from those the device offers. Photos
 * are taken through the parent's ref, which reaches into the same view.
 */
import { CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { CameraComponent } from './contract';
import { getNearestSize } from './getNearestSize';

const QUALITY = 0.8;

export const Camera: CameraComponent = ({ ref, isActive, isTorchOn, onReady, onUnavailable }) => {
  const camera = useRef<CameraView>(null);
  const [permission, requestPermission] = useCameraPermissions();
  const [pictureSize, setPictureSize] = useState<string>();

  const ask = useEffectEvent(async () => {
    const { granted } = await requestPermission();
    if (!granted) onUnavailable();
  });
  // While the permission is still being looked up, `permission` is null and this is false, so only
  // a known refusal leads to a request.
  const mustAsk = permission?.granted === false;
  useEffect(() => {
    if (mustAsk) void ask();
  }, [mustAsk]);

  useImperativeHandle(ref, () => ({
    takePhoto: async () => {
      // Without a mounted view `camera.current` is null, so the call gives undefined and the next
      // line throws.
      const photo = await camera.current?.takePictureAsync({ quality: QUALITY, base64: true });
      if (!photo?.base64) throw new Error('The camera gave no photo');
      const { uri, width, height, base64 } = photo;
      // Four base64 characters hold three bytes, so 400,000 characters give a size of 300,000.
      // Padding is counted too, which makes the size at most two bytes too large.
      return {
        name: uri.slice(uri.lastIndexOf('/') + 1) || 'receipt.jpg',
        type: 'image/jpeg',
        size: Math.floor((base64.length * 3) / 4),
        uri,
        data: `data:image/jpeg;base64,${base64}`,
        width,
        height,
      };
    },
  }));

  if (!permission?.granted) return null;
  return (
    <CameraView
      ref={camera}
      active={isActive}
      facing="back"
      enableTorch={isTorchOn}
      pictureSize={pictureSize}
      onCameraReady={async () => {
        onReady();
        const sizes = (await camera.current?.getAvailablePictureSizesAsync()) ?? [];
        setPictureSize(getNearestSize(sizes));
      }}
      onMountError={onUnavailable}
      style={StyleSheet.absoluteFill}
    />
  );
};
