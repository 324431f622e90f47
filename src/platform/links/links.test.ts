import { beforeEach, expect, test, vi } from 'vitest';

const LINK = 'https://acme.example/survey?id=7';
const kept = vi.hoisted(() => new Map<string, number>());
vi.mock('../shared/deviceStore', () => ({
  deviceStore: {
    getNumber: (key: string) => kept.get(key),
    set: (key: string, value: number) => kept.set(key, value),
    remove: (key: string) => kept.delete(key),
  },
}));
vi.mock('expo-intent-launcher', () => ({}));
vi.mock('expo', () => ({ reloadAppAsync: vi.fn() }));
vi.mock('react-native', () => ({
  I18nManager: { isRTL: false },
  Linking: { getInitialURL: async () => LINK },
}));

const start = async () => {
  vi.resetModules();
  const { links } = await import('./index.ts');
  const { direction } = await import('../direction/index.ts');
  return { links, direction };
};

beforeEach(() => vi.useFakeTimers());

test('the link that launched the client is followed once, however often the code restarts', async () => {
  const first = await start();
  first.direction.restart();
  const second = await start();
  expect(await second.links.getInitialLink()).toBe(LINK);
  second.direction.restart();
  const third = await start();
  expect(await third.links.getInitialLink()).toBeNull();

  const laterLaunch = await start();
  expect(await laterLaunch.links.getInitialLink()).toBe(LINK);
});
