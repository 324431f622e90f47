import { readBase64 } from '../shared/readBase64.web';
import type { PickedFile, Pickers } from './contract';

type Choice = { accept: string; isCamera?: boolean; allowsMultiple?: boolean };

/** The browser's own file dialog. */
function choose({ accept, isCamera, allowsMultiple = false }: Choice): Promise<File[]> {
  return new Promise((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = accept;
    input.multiple = allowsMultiple;
    if (isCamera) input.setAttribute('capture', 'environment');
    input.onchange = () => resolve([...(input.files ?? [])]);
    input.oncancel = () => resolve([]);
    input.click();
  });
}

async function toPicked(file: File): Promise<PickedFile> {
  const data = `data:${file.type || 'application/octet-stream'};base64,${await readBase64(file)}`;
  return {
    name: file.name,
    type: file.type,
    size: file.size,
    uri: URL.createObjectURL(file),
    data,
  };
}

/** A photograph leaves a phone compressed; the same keeps requests from a browser small. */
async function toPhoto(file: File, quality = 1): Promise<PickedFile> {
  const bitmap = await createImageBitmap(file);
  const { width, height } = bitmap;
  if (quality >= 1 || file.type !== 'image/jpeg') {
    return { ...(await toPicked(file)), width, height };
  }
  const canvas = new OffscreenCanvas(width, height);
  canvas.getContext('2d')?.drawImage(bitmap, 0, 0);
  const blob = await canvas.convertToBlob({ type: file.type, quality });
  const smaller = blob.size < file.size ? new File([blob], file.name, { type: file.type }) : file;
  return { ...(await toPicked(smaller)), width, height };
}

export const pickers: Pickers = {
  takePhoto: async ({ quality } = {}) => {
    const chosen = await choose({ accept: 'image/*', isCamera: true });
    return Promise.all(chosen.map((file) => toPhoto(file, quality)));
  },
  pickPhotos: async ({ quality, allowsMultiple, limit } = {}) => {
    const chosen = await choose({ accept: 'image/*', allowsMultiple });
    return Promise.all(chosen.slice(0, limit).map((file) => toPhoto(file, quality)));
  },
  pickDocuments: async ({ types = [], allowsMultiple } = {}) => {
    const chosen = await choose({ accept: types.join(','), allowsMultiple });
    return Promise.all(chosen.map((file) => toPicked(file)));
  },
};
