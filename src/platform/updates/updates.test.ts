import { beforeEach, expect, test, vi } from 'vitest';
import type { AppStateStatus } from '../appState/contract';
import { updates } from './index.ts';

const kit = vi.hoisted(() => ({
  isEnabled: true,
  checkForUpdateAsync: vi.fn(),
  fetchUpdateAsync: vi.fn(),
  reloadAsync: vi.fn(),
}));
vi.mock('expo-updates', () => kit);

let report: (status: AppStateStatus) => void;
vi.mock('../appState', () => ({
  appState: {
    subscribe: (listener: typeof report) => {
      report = listener;
    },
  },
}));

beforeEach(() => {
  vi.useFakeTimers();
  kit.reloadAsync.mockReset();
});

const comeBackAfter = async (seconds: number) => {
  report('background');
  await vi.advanceTimersByTimeAsync(seconds * 1000);
  report('active');
  await vi.advanceTimersByTimeAsync(0);
};

test('an update is not installed while the person returns to an open form', async () => {
  kit.checkForUpdateAsync.mockResolvedValue({ isAvailable: true, manifest: {} });
  const isInUse = vi.fn(() => true);
  await updates.sync({ minimumBackgroundSeconds: 20, isInUse }, () => {});

  await comeBackAfter(30);
  isInUse.mockReturnValue(false);
  await comeBackAfter(10);
  expect(kit.reloadAsync).not.toHaveBeenCalled();
  await comeBackAfter(20);
  expect(kit.reloadAsync).toHaveBeenCalledOnce();
});

test('a mandatory update is installed as soon as no form is open', async () => {
  const manifest = { metadata: { isMandatory: true } };
  kit.checkForUpdateAsync.mockResolvedValue({ isAvailable: true, manifest });
  const isInUse = vi.fn(() => true);
  void updates.sync({ minimumBackgroundSeconds: 20, isInUse }, () => {});

  await vi.advanceTimersByTimeAsync(60_000);
  expect(kit.reloadAsync).not.toHaveBeenCalled();
  isInUse.mockReturnValue(false);
  await vi.advanceTimersByTimeAsync(1000);
  expect(kit.reloadAsync).toHaveBeenCalledOnce();
});
