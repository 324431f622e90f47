/*
 * Keeps one secret per service in the system's secure storage. The entry's name is shared, so only
 * the service in the options tells secrets apart, and each call has to pass it.
 */
import * as SecureStore from 'expo-secure-store';
import type { Keychain } from './contract';

const options = (service: string): SecureStore.SecureStoreOptions => ({
  keychainService: service,
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
});

/** The entry's name is fixed, so that reading needs no account. */
const ENTRY = 'secret';

export const keychain: Keychain = {
  get: (service) => SecureStore.getItemAsync(ENTRY, options(service)),
  set: async (service, secret) => {
    await SecureStore.setItemAsync(ENTRY, secret, options(service));
    // Reads the secret back to confirm the write: a missing or different value gives false, while
    // an error in either call rejects.
    return (await SecureStore.getItemAsync(ENTRY, options(service))) === secret;
  },
  remove: (service) => SecureStore.deleteItemAsync(ENTRY, options(service)),
};
