/*
 * Runs the phone's pickers against mocked Expo modules. Each test first sets what the camera
 * permission or the document picker answers, then checks the files or the error that come out.
 * Reading a file and changing a picture have the same outcome throughout.
 */
import { expect, test, vi } from 'vitest';
import { CameraBlocked } from './CameraBlocked';
import { pickers } from './index.ts';

/**
 * Mock factories run before the imports, so the objects they return must be hoisted as well.
 */
const kit = vi.hoisted(() => ({
  getCameraPermissionsAsync: vi.fn(),
  requestCameraPermissionsAsync: vi.fn(async () => ({ granted: false })),
}));
vi.mock('expo-image-picker', () => kit);
const documents = vi.hoisted(() => ({ getDocumentAsync: vi.fn() }));
vi.mock('expo-document-picker', () => documents);
vi.mock('expo-file-system', () => ({
  File: class {
    base64 = async () => 'AAAA';
  },
}));
vi.mock('expo-image-manipulator', () => ({
  // Rejects every picture, so the document test reaches the path that keeps the original file.
  manipulateAsync: async () => {
    throw new Error('Could not decode the picture');
  },
}));

test('refusing the camera gives no photo; a camera that is blocked for good gives an error', async () => {
  kit.getCameraPermissionsAsync.mockResolvedValue({ canAskAgain: true });
  expect(await pickers.takePhoto()).toEqual([]);
  // The request is refused in both cases; only `canAskAgain` decides between an empty list and the
  // error.
  kit.getCameraPermissionsAsync.mockResolvedValue({ canAskAgain: false });
  await expect(pickers.takePhoto()).rejects.toBeInstanceOf(CameraBlocked);
});

test('a picture that cannot be decoded is passed on unchanged', async () => {
  const asset = { name: 'scan.jpg', uri: 'file:///scan.jpg', mimeType: 'image/jpeg', size: 3 };
  documents.getDocumentAsync.mockResolvedValue({ assets: [asset] });
  expect(await pickers.pickDocuments()).toEqual([
    expect.objectContaining({ name: 'scan.jpg', data: 'data:image/jpeg;base64,AAAA' }),
  ]);
});
