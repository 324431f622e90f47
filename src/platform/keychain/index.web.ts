import { browserStorage } from '../shared/browserStorage.web';
import type { Keychain } from './contract';

const name = (service: string) => `keychain:${service}`;

/**
 * A browser has no keychain; in local storage the secret lasts as long as the data it belongs to.
 */
export const keychain: Keychain = {
  get: async (service) => browserStorage.getItem(name(service)),
  set: async (service, secret) => {
    browserStorage.setItem(name(service), secret);
    return true;
  },
  remove: async (service) => browserStorage.removeItem(name(service)),
};
