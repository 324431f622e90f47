import type { ReactElement, Ref } from 'react';
import type { PickedFile } from '../pickers/contract';

export type CameraRef = {
  /** A JPEG of about 1.6 million pixels: enough to read small print, and quick to upload. */
  takePhoto: () => Promise<PickedFile>;
};

type CameraProps = {
  ref: Ref<CameraRef>;
  /** An inactive camera shows nothing and is free for other apps. */
  isActive: boolean;
  isTorchOn: boolean;
  /** Called once the camera is running. A missing permission is requested before. */
  onReady: () => void;
  /** There is no camera, or it may not be used. */
  onUnavailable: () => void;
};

/** What the camera at the back of the device sees; fills its parent. */
export type CameraComponent = (props: CameraProps) => ReactElement | null;
