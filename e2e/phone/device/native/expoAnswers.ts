/*
 * Holds the answers of a phone on which permissions are granted and hardware is present.
 * `createModule` lays them over its defaults for each module, so a function listed here replaces
 * one that returns nothing. It also refuses functions that the native module doesn't declare. The
 * keychain is the only state that these entries keep themselves, and it lasts as long as the
 * process.
 */
import { randomFillSync, randomUUID } from 'node:crypto';
import app from '../../../../app.json' with { type: 'json' };
import { later } from '../becomePhone.ts';
import { plan } from '../plan.ts';
import type { EventEmitter } from './expoClasses.ts';
import { expoFetch } from './expoFetch.ts';
import { expoFiles } from './expoFiles.ts';
import { answer, type Members } from './standIn.ts';

const { expo } = app;
const granted = { status: 'granted', granted: true, canAskAgain: true, expires: 'never' };

/** Position of the seeded company's head office. */
const position = {
  coords: { latitude: 24.7136, longitude: 46.6753, accuracy: 10, altitude: 600, speed: 0 },
  mocked: false,
};

/**
 * A copy of the plan's entries, whose keys must already have the form that `toEntry` makes.
 */
const keychain = new Map(Object.entries(plan.keychain));
/**
 * The same key can exist once per service: `token` in the service `login` becomes `login:token`,
 * and without a service it is `:token`.
 */
const toEntry = (key: string, { keychainService = '' }) => `${keychainService}:${key}`;

/**
 * Functions and constants of Expo's native modules on this phone. Functions that aren't listed
 * return nothing.
 */
export const expoAnswers: Record<string, Members> = {
  ExponentConstants: {
    manifest: JSON.stringify(expo),
    executionEnvironment: 'bare',
    statusBarHeight: 24,
  },
  ExpoApplication: {
    applicationName: expo.name,
    applicationId: expo.android.package,
    nativeApplicationVersion: expo.version,
    nativeBuildVersion: '1',
    androidId: 'a1b2c3d4e5f60718',
  },
  ExpoCrypto: { getRandomValues: randomFillSync, randomUUID: () => randomUUID() },
  ExpoDevice: {
    isDevice: true,
    brand: 'Phone',
    manufacturer: 'Phone',
    modelName: 'Phone',
    osName: 'Android',
    osVersion: '15',
    platformApiLevel: 35,
    deviceType: 1,
  },
  ExpoFetchModule: expoFetch,
  ExpoLocalAuthentication: {
    hasHardwareAsync: answer(true),
    isEnrolledAsync: answer(true),
    supportedAuthenticationTypesAsync: answer([1]),
    authenticateAsync: answer({ success: true }),
  },
  ExpoLocation: {
    getForegroundPermissionsAsync: answer({ ...granted, android: { accuracy: 'fine' } }),
    requestForegroundPermissionsAsync: answer({ ...granted, android: { accuracy: 'fine' } }),
    hasServicesEnabledAsync: answer(true),
    // The time is read at each call, so that a position is as recent as the request for it.
    getCurrentPositionAsync: async () => ({ ...position, timestamp: Date.now() }),
    getLastKnownPositionAsync: async () => ({ ...position, timestamp: Date.now() }),
  },
  ExpoNotificationChannelManager: { getNotificationChannelsAsync: answer([]) },
  ExpoNotificationPermissionsModule: {
    getPermissionsAsync: answer(granted),
    requestPermissionsAsync: answer(granted),
  },
  ExpoNotificationPresenter: { getPresentedNotificationsAsync: answer([]) },
  ExpoPushTokenManager: {
    /** Android also reports the token to the listeners each time. */
    async getDevicePushTokenAsync(this: EventEmitter) {
      const devicePushToken = 'push-token';
      // The event waits for a timer, so a caller that awaits the token gets it before the
      // listeners do. `this` is the module on which the client calls the function, so this can't
      // be an arrow function.
      later(() => this.emit('onDevicePushToken', { devicePushToken }));
      return devicePushToken;
    },
  },
  ExpoSecureStore: {
    // A missing entry gives null rather than undefined, as the value of an absent key.
    getValueWithKeyAsync: async (key: string, options: object) =>
      keychain.get(toEntry(key, options)) ?? null,
    // The value comes before the key here, unlike in `Map.set`.
    setValueWithKeyAsync: async (value: string, key: string, options: object) =>
      void keychain.set(toEntry(key, options), value),
    deleteValueWithKeyAsync: async (key: string, options: object) =>
      void keychain.delete(toEntry(key, options)),
  },
  ExpoTaskManager: {
    EVENT_NAME: 'TaskManager.executeTask',
    isAvailableAsync: answer(true),
    isTaskRegisteredAsync: answer(false),
  },
  ExpoUpdates: { isEnabled: false, isEmbeddedLaunch: true, initialContext: {} },
  FileSystem: expoFiles,
};
