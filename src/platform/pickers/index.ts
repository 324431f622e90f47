import type { ImagePickerAsset, ImagePickerResult } from 'expo-image-picker';
import type { PickedFile, Pickers } from './contract';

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

const toPhotos = ({ assets }: ImagePickerResult) => (assets ?? []).map(toPhoto);

export const pickers: Pickers = {
  takePhoto: async ({ quality } = {}) => {
    const kit = await loadPhotos();
    const { granted } = await kit.requestCameraPermissionsAsync();
    if (!granted) return [];
    return toPhotos(await kit.launchCameraAsync({ mediaTypes: 'images', base64: true, quality }));
  },
  pickPhotos: async ({ quality, allowsMultiple = false, limit } = {}) => {
    const kit = await loadPhotos();
    return toPhotos(
      await kit.launchImageLibraryAsync({
        mediaTypes: 'images',
        base64: true,
        quality,
        allowsMultipleSelection: allowsMultiple,
        selectionLimit: limit,
      }),
    );
  },
  pickDocuments: async ({ types, allowsMultiple } = {}) => {
    const { getDocumentAsync } = await import('expo-document-picker');
    const { File } = await import('expo-file-system');
    const { assets } = await getDocumentAsync({
      type: types && [...types],
      multiple: allowsMultiple,
    });
    return Promise.all(
      (assets ?? []).map(async ({ name, uri, mimeType = '', size }) => {
        const file = new File(uri);
        const data = toData(mimeType, await file.base64());
        return { name, type: mimeType, size: size ?? file.size, uri, data };
      }),
    );
  },
};
