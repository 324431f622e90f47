/*
 * Shows the camera's stream in a video element. While the component is active, an effect opens the
 * stream and attaches it; turning inactive or unmounting stops the tracks, which frees the camera.
 * A photo is the video's current frame, drawn on a canvas and encoded as JPEG.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { toPickedFile } from '../shared/pickedFiles.web';
import type { CameraComponent } from './contract';

const QUALITY = 0.8;
const WISHES = { facingMode: 'environment', width: { ideal: 1280 }, height: { ideal: 1280 } };

const fill = { position: 'absolute', inset: 0, width: '100%', height: '100%' } as const;

/** Where the browser can't switch a torch, the constraint is rejected and the video goes on. */
function switchTorch(source: MediaProvider | null | undefined, torch: boolean) {
  // Before a stream is attached the source is null or undefined, and there is no track to switch.
  if (!(source instanceof MediaStream)) return;
  const wishes = { advanced: [{ torch } as MediaTrackConstraintSet] };
  for (const track of source.getVideoTracks()) track.applyConstraints(wishes).catch(() => {});
}

async function takePhoto(video: HTMLVideoElement | null) {
  // A video's width is 0 until its first metadata has loaded; a canvas of that size would hold no
  // picture.
  if (!video?.videoWidth) throw new Error('The camera shows nothing yet');
  const { videoWidth: width, videoHeight: height } = video;
  const canvas = new OffscreenCanvas(width, height);
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  const photo = await canvas.convertToBlob({ type: 'image/jpeg', quality: QUALITY });
  const file = new File([photo], `${Date.now()}.jpg`, { type: photo.type });
  return { ...(await toPickedFile(file)), width, height };
}

export const Camera: CameraComponent = ({ ref, isActive, isTorchOn, onReady, onUnavailable }) => {
  const video = useRef<HTMLVideoElement>(null);
  useImperativeHandle(ref, () => ({ takePhoto: () => takePhoto(video.current) }));

  // Keeps `onUnavailable` out of the effect's dependencies, so a new callback from the parent
  // doesn't restart the stream.
  const fail = useEffectEvent(() => onUnavailable());
  useEffect(() => {
    if (!isActive) return undefined;
    let stream: MediaStream | undefined;
    // A pending `getUserMedia` can't be cancelled. When the effect ends before it answers, the
    // cleanup has no stream to stop yet, so this flag tells `start` to stop the late one itself.
    // Otherwise the camera would stay on.
    let isOver = false;
    const stop = () => {
      for (const track of stream?.getTracks() ?? []) track.stop();
    };
    const start = async () => {
      try {
        stream = await navigator.mediaDevices.getUserMedia({ video: WISHES });
        if (isOver) stop();
        else if (video.current) video.current.srcObject = stream;
      } catch {
        // An error that arrives after the effect has ended concerns nobody any more and isn't
        // reported.
        if (!isOver) fail();
      }
    };
    void start();
    return () => {
      isOver = true;
      stop();
    };
  }, [isActive]);

  useEffect(() => switchTorch(video.current?.srcObject, isTorchOn), [isTorchOn]);

  return (
    <video
      ref={video}
      autoPlay
      muted
      playsInline
      onPlaying={onReady}
      style={{ ...fill, objectFit: 'cover' }}
    />
  );
};
