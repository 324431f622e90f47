import type { ImagePickerAsset } from 'expo-image-picker';
import { fitScale } from '../shared/fitScale';
import { CameraBlocked } from './CameraBlocked';
import type { PhotoOptions, PickedFile, Pickers } from './contract';

const loadPhotos = () => import('expo-image-picker');

const toData = (type: string, base64: string) =>
  `data:${type || 'application/octet-stream'};base64,${base64}`;

function toPhoto({ uri, width, height, ...asset }: ImagePickerAsset): PickedFile {
  const type = asset.mimeType ?? 'image/jpeg';
  const base64 = asset.base64 ?? '';
  return {
    name: asset.fileName ?? uri.slice(uri.lastIndexOf('/') + 1),
    type,
    size: asset.fileSize ?? Math.floor((base64.length * 3) / 4),
    uri,
    data: toData(type, base64),
    width,
    height,
  };
}

/** The system's gallery hands photographs over in full size only. */
async function scaleDown(
  photo: ImagePickerAsset,
  { quality, fitInto }: PhotoOptions,
): Promise<ImagePickerAsset> {
  const scale = fitScale(photo, fitInto);
  if (scale === 1) return photo;
  const { manipulateAsync, SaveFormat } = await import('expo-image-manipulator');
  const isPng = photo.mimeType === 'image/png';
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
    { base64: true, compress: quality, format: isPng ? SaveFormat.PNG : SaveFormat.JPEG },
  );
  return {
    ...photo,
    ...scaled,
    mimeType: isPng ? 'image/png' : 'image/jpeg',
    fileSize: undefined,
  };
}

export const pickers: Pickers = {
  takePhoto: async ({ quality } = {}) => {
    const kit = await loadPhotos();
    const { canAskAgain } = await kit.getCameraPermissionsAsync();
    const { granted } = await kit.requestCameraPermissionsAsync();
    // Who has just refused knows why there is no photo.
    if (!granted && canAskAgain) return [];
    if (!granted) throw new CameraBlocked();
    const options = { mediaTypes: 'images', base64: true, quality } as const;
    return ((await kit.launchCameraAsync(options)).assets ?? []).map(toPhoto);
  },
  pickPhotos: async ({ quality, fitInto } = {}) => {
    const kit = await loadPhotos();
    const options = { mediaTypes: 'images', base64: true, quality } as const;
    const { assets } = await kit.launchImageLibraryAsync(options);
    const photos = (assets ?? []).map((photo) => scaleDown(photo, { quality, fitInto }));
    return (await Promise.all(photos)).map(toPhoto);
  },
  pickDocuments: async ({ types } = {}) => {
    const { getDocumentAsync } = await import('expo-document-picker');
    const { File } = await import('expo-file-system');
    const { assets } = await getDocumentAsync({ type: types && [...types] });
    return Promise.all(
      (assets ?? []).map(async ({ name, uri, mimeType = '', size }) => {
        const file = new File(uri);
        const data = toData(mimeType, await file.base64());
        return { name, type: mimeType, size: size ?? file.size, uri, data };
      }),
    );
  },
};
