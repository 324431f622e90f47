import type { RemoteSettings } from './contract';

/**
 * Fetched values, with defaults for missing ones. All are stored as text, as the service sends
 * them.
 */
export class RemoteValues {
  private defaults = new Map<string, string>();
  private remote = new Map<string, string>();

  setDefaults: RemoteSettings['setDefaults'] = async (defaults) => {
    this.defaults = toTexts(defaults);
  };

  getValue: RemoteSettings['getValue'] = (key) => {
    const text = this.remote.get(key);
    return text === undefined
      ? { text: this.defaults.get(key) ?? '', source: 'default' }
      : { text, source: 'remote' };
  };

  /** Returns the keys whose value changed. */
  activate(values: Record<string, unknown>): string[] {
    const former = this.remote;
    this.remote = toTexts(values);
    const keys = new Set([...former.keys(), ...this.remote.keys()]);
    return [...keys].filter((key) => former.get(key) !== this.remote.get(key));
  }
}

const toTexts = (values: Record<string, unknown>) =>
  new Map(
    Object.entries(values).map(([key, value]) => [
      key,
      typeof value === 'object' ? JSON.stringify(value) : String(value),
    ]),
  );
