import * as Application from 'expo-application';
import { getRandomBytes } from 'expo-crypto';
import * as ExpoDevice from 'expo-device';
import { getApplicationIconAsync } from 'expo-intent-launcher';
import { getCalendars } from 'expo-localization';
import { deviceStore } from '../shared/deviceStore';
import type { Device, DeviceFacts } from './contract';
import { keepIdentifier } from './keepIdentifier';

const services = { hasGoogleServices: false, hasHuaweiServices: false };

/** Android has no direct check for an installed app, but asking for a missing app's icon fails. */
async function isInstalled(packageName: string): Promise<boolean> {
  try {
    await getApplicationIconAsync(packageName);
    return true;
  } catch {
    return false;
  }
}

void isInstalled('com.google.android.gms').then((isPresent) => {
  services.hasGoogleServices = isPresent;
});
void isInstalled('com.huawei.hwid').then((isPresent) => {
  services.hasHuaweiServices = isPresent;
});

const IDENTIFIER = 'identifier';

/** The library's type says `string`, but on some devices the identifier is null. */
const readAndroidId = (): string | null => Application.getAndroidId();

function readUniqueId(): string {
  const place = {
    read: () => deviceStore.getString(IDENTIFIER),
    write: (identifier: string) => deviceStore.set(IDENTIFIER, identifier),
  };
  return readAndroidId() || keepIdentifier(place, getRandomBytes);
}

function readFacts(): Omit<DeviceFacts, keyof typeof services> {
  const uniqueId = readUniqueId();
  return {
    uniqueId,
    // Since Android 10, ordinary apps can't read the hardware's serial number.
    serialNumber: uniqueId,
    brand: ExpoDevice.brand ?? '',
    name: ExpoDevice.deviceName ?? ExpoDevice.modelName ?? '',
    systemVersion: ExpoDevice.osVersion ?? '',
    appVersion: Application.nativeApplicationVersion ?? '',
  };
}

let facts: ReturnType<typeof readFacts> | undefined;

export const device: Device = {
  getFacts: () => {
    facts ??= readFacts();
    return { ...facts, ...services };
  },
  getRandomBytes,
  usesHalfDays: () => !getCalendars()[0]?.uses24hourClock,
};
