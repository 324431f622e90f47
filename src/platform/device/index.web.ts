/*
 * Describes the browser as a device, with mostly fixed facts and a random identifier kept in the
 * browser's storage. The first request for the facts creates that identifier, and later ones read
 * it back.
 */
import { browserStorage } from '../shared/browserStorage.web';
import { hooks } from '../testHooks/hooks.web';
import type { Device } from './contract';
import { keepIdentifier } from './keepIdentifier';

/** A key without a store's prefix: signing out and changing the storage key wipe whole stores. */
const IDENTIFIER = 'device-identifier';

const place = {
  read: () => browserStorage.getItem(IDENTIFIER),
  write: (identifier: string) => browserStorage.setItem(IDENTIFIER, identifier),
};

const getRandomBytes = (count: number) => crypto.getRandomValues(new Uint8Array(count));

export const device: Device = {
  getFacts: () => {
    const uniqueId = keepIdentifier(place, getRandomBytes);
    // The hooks' facts are spread last and so replace the values above them; without hooks,
    // spreading undefined adds nothing.
    return {
      uniqueId,
      serialNumber: uniqueId,
      brand: 'Browser',
      name: 'Browser',
      systemVersion: '15',
      appVersion: process.env.EXPO_PUBLIC_VERSION ?? '',
      hasGoogleServices: true,
      hasHuaweiServices: false,
      ...hooks?.report.facts,
    };
  },
  getRandomBytes,
  // `hour12` is resolved only for a format that contains an hour, so the `hour` option is needed.
  usesHalfDays: () =>
    new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12 ?? true,
};
