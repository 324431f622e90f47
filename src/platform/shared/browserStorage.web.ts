/** Stands in where the browser refuses storage (some private windows) and in unit tests. */
class MemoryStorage {
  private readonly items = new Map<string, string>();
  getItem = (key: string) => this.items.get(key) ?? null;
  setItem = (key: string, value: string) => {
    this.items.set(key, value);
  };
  removeItem = (key: string) => {
    this.items.delete(key);
  };
  getKeys = () => [...this.items.keys()];
}

type BrowserStorage = Pick<MemoryStorage, 'getItem' | 'setItem' | 'removeItem' | 'getKeys'>;

function open(): BrowserStorage {
  try {
    const storage = window.localStorage;
    return {
      getItem: (key) => storage.getItem(key),
      setItem: (key, value) => storage.setItem(key, value),
      removeItem: (key) => storage.removeItem(key),
      getKeys: () => Object.keys(storage),
    };
  } catch {
    return new MemoryStorage();
  }
}

export const browserStorage = open();
