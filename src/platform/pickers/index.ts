/*
 * Picks photographs and documents through the Expo modules, which are loaded on first use. Camera
 * and library results share one path: report the names, scale down what is too large, then convert
 * to `PickedFile`. Documents take that path only if they are large JPEG or PNG pictures; the
 * others are read from disk unchanged. A cancelled dialog ends as an empty list.
 */
import type { ImagePickerAsset, ImagePickerResult } from 'expo-image-picker';
import { fitScale, PHOTO_QUALITY } from '../shared/photoSize';
import { CameraBlocked } from './CameraBlocked';
import type { PickedFile, Pickers, PickOptions } from './contract';

const loadPhotos = () => import('expo-image-picker');

const toData = (type: string, base64: string) =>
  `data:${type || 'application/octet-stream'};base64,${base64}`;

const getName = ({ fileName, uri }: ImagePickerAsset) =>
  fileName ?? uri.slice(uri.lastIndexOf('/') + 1);

function toPhoto(photo: ImagePickerAsset): PickedFile {
  const { uri, width, height, ...asset } = photo;
  const type = asset.mimeType ?? 'image/jpeg';
  // Four base64 characters hold three bytes, so when the size is unknown, 4000 characters count as
  // 3000 bytes. Padding can make this up to two bytes too high.
  const base64 = asset.base64 ?? '';
  return {
    name: getName(photo),
    type,
    size: asset.fileSize ?? Math.floor((base64.length * 3) / 4),
    uri,
    data: toData(type, base64),
    width,
    height,
  };
}

/** The system returns photographs only in full size. */
async function scaleDown(
  photo: ImagePickerAsset,
  fitInto: PickOptions['fitInto'],
): Promise<ImagePickerAsset> {
  const scale = fitScale(photo, fitInto);
  // The untouched photograph keeps the base64 text it came with.
  if (scale === 1) return photo;
  const { manipulateAsync, SaveFormat } = await import('expo-image-manipulator');
  const isPng = photo.mimeType === 'image/png';
  // Each side keeps at least one pixel: at scale 0.25, a height of 1 would otherwise round to 0.
  const scaled = await manipulateAsync(
    photo.uri,
    [
      {
        resize: {
          width: Math.max(1, Math.round(photo.width * scale)),
          height: Math.max(1, Math.round(photo.height * scale)),
        },
      },
    ],
    { base64: true, compress: PHOTO_QUALITY, format: isPng ? SaveFormat.PNG : SaveFormat.JPEG },
  );
  // `scaled` must come after `photo` to replace its address, dimensions and base64. The old file
  // size no longer holds, so it is cleared and `toPhoto` computes it from the new text.
  return {
    ...photo,
    ...scaled,
    mimeType: isPng ? 'image/png' : 'image/jpeg',
    fileSize: undefined,
  };
}

const OPTIONS = { mediaTypes: 'images', base64: true, quality: PHOTO_QUALITY } as const;

async function readPhotos(
  { assets }: ImagePickerResult,
  { onChosen, fitInto }: PickOptions,
): Promise<PickedFile[]> {
  // `assets` is null after cancelling; `onChosen` is then called with an empty list.
  const photos = assets ?? [];
  onChosen?.(photos.map(getName));
  return (await Promise.all(photos.map((photo) => scaleDown(photo, fitInto)))).map(toPhoto);
}

/**
 * Scales down a photograph that was picked as a document. Undefined for small ones and other files.
 */
async function readLargePhoto(
  { name, uri, mimeType }: { name: string; uri: string; mimeType: string },
  fitInto: PickOptions['fitInto'],
): Promise<PickedFile | undefined> {
  if (!/^image\/(jpeg|png)$/.test(mimeType)) return undefined;
  const { manipulateAsync } = await import('expo-image-manipulator');
  // Run without any changes, just to learn the dimensions, which the document picker doesn't
  // report.
  const { width, height } = await manipulateAsync(uri);
  const photo = { uri, width, height, mimeType, fileName: name };
  // This `photo` has no base64 yet; `scaleDown` adds it only when it really scales. At scale 1 the
  // result would have no content, so the caller reads the file instead.
  return fitScale(photo, fitInto) < 1 ? toPhoto(await scaleDown(photo, fitInto)) : undefined;
}

export const pickers: Pickers = {
  takePhoto: async (options = {}) => {
    const kit = await loadPhotos();
    // Must be read before the request. Afterwards, a person who has just refused for good would
    // look the same as one who did so long ago, and would get the error instead of an empty list.
    const { canAskAgain } = await kit.getCameraPermissionsAsync();
    const { granted } = await kit.requestCameraPermissionsAsync();
    if (granted) return readPhotos(await kit.launchCameraAsync(OPTIONS), options);
    // Somebody who has just refused the permission needs no explanation.
    if (canAskAgain) return [];
    throw new CameraBlocked();
  },
  pickPhotos: async (options = {}) => {
    const kit = await loadPhotos();
    return readPhotos(await kit.launchImageLibraryAsync(OPTIONS), options);
  },
  pickDocuments: async ({ types, onChosen, fitInto } = {}) => {
    const { getDocumentAsync } = await import('expo-document-picker');
    const { File } = await import('expo-file-system');
    const { assets } = await getDocumentAsync({ type: types && [...types] });
    onChosen?.((assets ?? []).map(({ name }) => name));
    return Promise.all(
      (assets ?? []).map(async ({ name, uri, mimeType = '', size }) => {
        // A picture that can't be decoded is passed on unchanged, like any other file.
        const photo = await readLargePhoto({ name, uri, mimeType }, fitInto).catch(() => undefined);
        if (photo) return photo;
        const file = new File(uri);
        const data = toData(mimeType, await file.base64());
        return { name, type: mimeType, size: size ?? file.size, uri, data };
      }),
    );
  },
};
