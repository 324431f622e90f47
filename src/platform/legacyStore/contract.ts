/** Where earlier releases kept everything, as texts. Only ever read and emptied. */
export type LegacyStore = {
  getKeys: () => Promise<readonly string[]>;
  /** Each key with its text, or `null` where there is none. */
  getMany: (keys: readonly string[]) => Promise<readonly (readonly [string, string | null])[]>;
  removeMany: (keys: readonly string[]) => Promise<void>;
};
