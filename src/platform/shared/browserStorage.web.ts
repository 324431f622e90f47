/** Used where the browser refuses storage (some private windows) and in unit tests. */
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
    // Holds values that a full storage refuses, until the page reloads, so that no write fails.
    const unkept = new MemoryStorage();
    const removeItem = (key: string) => {
      unkept.removeItem(key);
      storage.removeItem(key);
    };
    return {
      getItem: (key) => unkept.getItem(key) ?? storage.getItem(key),
      setItem: (key, value) => {
        try {
          storage.setItem(key, value);
          unkept.removeItem(key);
        } catch {
          // The value didn't fit: the old one must go, or the next page load would read it.
          removeItem(key);
          unkept.setItem(key, value);
        }
      },
      removeItem,
      getKeys: () => [...new Set([...Object.keys(storage), ...unkept.getKeys()])],
    };
  } catch {
    return new MemoryStorage();
  }
}

export const browserStorage = open();
