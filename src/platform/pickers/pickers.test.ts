import { expect, test, vi } from 'vitest';
import { CameraBlocked } from './CameraBlocked';
import { pickers } from './index.ts';

const kit = vi.hoisted(() => ({
  getCameraPermissionsAsync: vi.fn(),
  requestCameraPermissionsAsync: vi.fn(async () => ({ granted: false })),
}));
vi.mock('expo-image-picker', () => kit);

test('who has just refused the camera gets no photo; whom the system asks no more is told', async () => {
  kit.getCameraPermissionsAsync.mockResolvedValue({ canAskAgain: true });
  expect(await pickers.takePhoto()).toEqual([]);
  kit.getCameraPermissionsAsync.mockResolvedValue({ canAskAgain: false });
  await expect(pickers.takePhoto()).rejects.toBeInstanceOf(CameraBlocked);
});
