/*
 * Picks files through the browser's file dialog and converts them to `PickedFile`. Pictures are
 * decoded, scaled to fit and compressed on a canvas if that helps; other files are passed on as
 * they are. Names are reported before any file is read.
 */
import { fitScale, PHOTO_QUALITY } from '../shared/photoSize';
import { toPickedFile } from '../shared/pickedFiles.web';
import { hooks } from '../testHooks/hooks.web';
import { CameraBlocked } from './CameraBlocked';
import type { PickedFile, Pickers, PickOptions } from './contract';

/** The browser's own file dialog. */
function choose(accept: string, { isCamera = false } = {}): Promise<File[]> {
  return new Promise((resolve) => {
    // The input is never attached to the page. Choosing and cancelling both settle the promise,
    // the latter with an empty list.
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = accept;
    // Asks phones to open the rear camera instead of the gallery.
    if (isCamera) input.setAttribute('capture', 'environment');
    input.onchange = () => resolve([...(input.files ?? [])]);
    input.oncancel = () => resolve([]);
    input.click();
  });
}

/** Compresses a photograph as the phone does, so that requests stay small. */
async function toPhoto(file: File, fitInto: PickOptions['fitInto']): Promise<PickedFile> {
  // `createImageBitmap` doesn't accept SVG files, and they are small anyway.
  if (file.type === 'image/svg+xml') return toPickedFile(file);
  const bitmap = await createImageBitmap(file);
  const scale = fitScale(bitmap, fitInto);
  const width = Math.max(1, Math.round(bitmap.width * scale));
  const height = Math.max(1, Math.round(bitmap.height * scale));
  // At full size only JPEGs are compressed again; a PNG, for example, keeps its bytes and merely
  // gains its dimensions.
  if (scale === 1 && file.type !== 'image/jpeg') {
    return { ...(await toPickedFile(file)), width, height };
  }
  const canvas = new OffscreenCanvas(width, height);
  canvas.getContext('2d')?.drawImage(bitmap, 0, 0, width, height);
  const blob = await canvas.convertToBlob({ type: file.type, quality: PHOTO_QUALITY });
  // A scaled picture is used even if it takes more bytes, since the size limit counts. At full
  // size the new version must be smaller: if 800 kB became 900 kB, the original stays.
  const isTaken = scale < 1 || blob.size < file.size;
  // The type comes from the blob, because a canvas falls back to PNG for types it can't encode.
  const photo = isTaken ? new File([blob], file.name, { type: blob.type }) : file;
  return { ...(await toPickedFile(photo)), width, height };
}

const isPhoto = ({ type }: File) => type.startsWith('image/');

async function readPhotos(
  chosen: File[],
  { onChosen, fitInto }: PickOptions = {},
): Promise<PickedFile[]> {
  onChosen?.(chosen.map(({ name }) => name));
  // One picture that can't be decoded makes the whole pick fail here, whereas `pickDocuments`
  // falls back to the original file.
  return Promise.all(chosen.map((file) => toPhoto(file, fitInto)));
}

export const pickers: Pickers = {
  takePhoto: async (options = {}) => {
    if (hooks?.report.isCameraBlocked) throw new CameraBlocked();
    return readPhotos(await choose('image/*', { isCamera: true }), options);
  },
  pickPhotos: async (options = {}) => readPhotos(await choose('image/*'), options),
  pickDocuments: async ({ types = [], onChosen, fitInto } = {}) => {
    const chosen = await choose(types.join(','));
    // Reported here because documents don't pass through `readPhotos`.
    onChosen?.(chosen.map(({ name }) => name));
    const read = (file: File) =>
      // A picture that can't be decoded is passed on unchanged, like any other file.
      isPhoto(file) ? toPhoto(file, fitInto).catch(() => toPickedFile(file)) : toPickedFile(file);
    return Promise.all(chosen.map(read));
  },
};
