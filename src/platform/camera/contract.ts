import type { ReactElement, Ref } from 'react';
import type { PickedFile } from '../pickers/contract';

export type CameraRef = {
  /** A JPEG of about a million pixels: enough to read print, and quick to send. */
  takePhoto: () => Promise<PickedFile>;
};

type CameraProps = {
  ref: Ref<CameraRef>;
  /** An inactive camera shows nothing and is free for other apps. */
  isActive: boolean;
  isTorchOn: boolean;
  /** Asked for the permission first, where it is missing. */
  onReady: () => void;
  /** There is no camera, or it may not be used. */
  onUnavailable: () => void;
};

/** What the camera at the back of the device sees; fills its parent. */
export type CameraComponent = (props: CameraProps) => ReactElement | null;
