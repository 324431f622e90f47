/*
 * Opens MMKV stores, which are encrypted with AES-256 only if a key is given.
 */
import { createMMKV, deleteMMKV } from 'react-native-mmkv';
import type { KeyValueStores } from './contract';

export const keyValue: KeyValueStores = {
  open: (id, encryptionKey) =>
    createMMKV(encryptionKey ? { id, encryptionKey, encryptionType: 'AES-256' } : { id }),
  delete: (id) => {
    deleteMMKV(id);
  },
  // A phone has no other browser tabs, so `onChange` is never called.
  follow: () => {},
};
