/*
 * Gives typed access to five key-value stores, so that callers needn't know which store or key
 * holds a value. Accessors for plain text read the store directly, while structured values pass
 * through `getJSON` and `setJSON`. Absence has one form throughout: setting `undefined` through an
 * optional setter removes the key, and a missing key reads as `undefined` or a stated default.
 * Tokens are in `profile`, which is private and reached only through the members here.
 */
import type { Locale } from '@/i18n/i18n';
import type { KeyValueStore, StoredValue } from '@/platform/keyValue/contract';
import type { PushTopicService } from '@/platform/push/contract';
import {
  GeneralStorageKeysEnum as GeneralKeys,
  PersistStorageKeysEnum as PersistKeys,
  ProfileTokenKeysEnum as ProfileKeys,
} from './storageKeys';

export type ClientEnv = 'aws' | 'oci';

export type LanguagePreference = {
  language: Locale;
  /** True if the person chose the language in the app, false if it came from the service. */
  preference: boolean;
};

/** Build settings for each developer environment. */
export type EnvironmentValues = Record<string, Record<string, string>>;

export type StoredCompanyValidation = { companyName: string; updatedAt: number; data: unknown };

type StorageStores = Record<'profile' | 'general' | 'persist' | 'storePersist', KeyValueStore> & {
  openDrafts: () => KeyValueStore;
};

/**
 * Each push service has its own list, so topics stored for one don't show up as subscribed for the
 * other.
 */
const TOPIC_KEYS = {
  fcm: PersistKeys.SUBSCRIBED_PUSH_TOPICS_FCM,
  hms: PersistKeys.SUBSCRIBED_PUSH_TOPICS_HMS,
} as const;

/** All data that the client stores on the device. */
export class Storage {
  readonly general: KeyValueStore;
  readonly persist: KeyValueStore;
  readonly storePersist: KeyValueStore;
  private readonly profile: KeyValueStore;
  private readonly openDrafts: () => KeyValueStore;

  constructor(stores: StorageStores) {
    this.profile = stores.profile;
    this.openDrafts = stores.openDrafts;
    this.general = stores.general;
    this.persist = stores.persist;
    this.storePersist = stores.storePersist;
  }

  /**
   * Unfinished forms. Encrypted, because they may contain personal documents. These can make the
   * store large, so it is only opened when needed.
   */
  get drafts(): KeyValueStore {
    return this.openDrafts();
  }

  /**
   * Only null and undefined remove the key. False, 0 and an empty text are values and are stored.
   */
  setValueOrRemove(store: KeyValueStore, key: string, value: StoredValue | null | undefined): void {
    if (value === null || value === undefined) store.remove(key);
    else store.set(key, value);
  }

  getJSON<Value>(store: KeyValueStore, key: string): Value | undefined {
    const text = store.getString(key);
    if (!text) return undefined;
    try {
      // The text "null" parses without an error, so `??` turns it into the same result as a
      // missing key.
      return JSON.parse(text) ?? undefined;
    } catch {
      // Damaged text counts as absent. The entry stays until the next write replaces it.
      return undefined;
    }
  }

  setJSON(store: KeyValueStore, key: string, value: unknown): void {
    // Without this check null would be stored as the text "null" instead of removing the key.
    const isAbsent = value === null || value === undefined;
    this.setValueOrRemove(store, key, isAbsent ? undefined : JSON.stringify(value));
  }

  setTokens(access: string, refresh?: string): void {
    this.profile.set(ProfileKeys.ACCESS_TOKEN, access);
    // Without a new refresh token the old one is removed, so that it can't outlive the session it
    // belonged to.
    this.setValueOrRemove(this.profile, ProfileKeys.REFRESH_TOKEN, refresh);
  }

  /**
   * Touches only `profile`. Drafts and their owner stay, so the same person can find them after
   * signing in again.
   */
  clearTokens(): void {
    this.clearToken(ProfileKeys.REFRESH_TOKEN);
    this.clearToken(ProfileKeys.ACCESS_TOKEN);
    this.clearToken(ProfileKeys.FCM_TOKEN);
  }

  clearToken(key: (typeof ProfileKeys)[keyof typeof ProfileKeys]): void {
    this.profile.remove(key);
  }

  deleteFCMToken(): void {
    this.clearToken(ProfileKeys.FCM_TOKEN);
  }

  /**
   * Also drops the biometric setting and the company validation. Language, slug, region and the
   * owner of the drafts are in `persist` and stay.
   */
  clearGeneral(): void {
    this.general.clearAll();
  }

  get accessToken(): string | undefined {
    // An empty text becomes `undefined`, because callers such as `leaveDrafts` compare with
    // `undefined` to see whether somebody is signed in.
    return this.profile.getString(ProfileKeys.ACCESS_TOKEN) || undefined;
  }
  /**
   * Replaces the access token alone. Unlike `setTokens`, it leaves the refresh token as it is.
   */
  set accessToken(token: string) {
    this.profile.set(ProfileKeys.ACCESS_TOKEN, token);
  }

  get refreshToken(): string | undefined {
    return this.profile.getString(ProfileKeys.REFRESH_TOKEN) || undefined;
  }

  get fcmToken(): string | undefined {
    return this.profile.getString(ProfileKeys.FCM_TOKEN) || undefined;
  }
  set fcmToken(token: string | undefined) {
    this.setValueOrRemove(this.profile, ProfileKeys.FCM_TOKEN, token);
  }

  get locale(): string | undefined {
    return this.persist.getString(PersistKeys.LOCALE) || undefined;
  }
  set locale(locale: string | undefined) {
    this.setValueOrRemove(this.persist, PersistKeys.LOCALE, locale);
  }

  get slug(): string | undefined {
    return this.persist.getString(PersistKeys.SLUG) || undefined;
  }
  set slug(slug: string | undefined) {
    this.setValueOrRemove(this.persist, PersistKeys.SLUG, slug);
  }

  /** The region that hosts the company; undefined counts as "aws". */
  get clientEnv(): ClientEnv | undefined {
    return (this.persist.getString(PersistKeys.CLIENT_ENV) as ClientEnv) || undefined;
  }
  set clientEnv(region: ClientEnv | undefined) {
    this.setValueOrRemove(this.persist, PersistKeys.CLIENT_ENV, region);
  }

  get langPreference(): LanguagePreference | undefined {
    return this.getJSON(this.persist, PersistKeys.LANGUAGE_PREFERENCE);
  }
  set langPreference(preference: LanguagePreference | undefined) {
    this.setJSON(this.persist, PersistKeys.LANGUAGE_PREFERENCE, preference);
  }

  /**
   * Stored as JSON although it is plain text: "qa" is written with its quotation marks, and
   * `getString` would return them too.
   */
  get customEnv(): string | undefined {
    return this.getJSON(this.persist, PersistKeys.CUSTOM_ENV);
  }
  set customEnv(name: string | undefined) {
    this.setJSON(this.persist, PersistKeys.CUSTOM_ENV, name);
  }

  get environmentValues(): EnvironmentValues | undefined {
    return this.getJSON(this.persist, PersistKeys.ENVIRONMENT_VALUES);
  }
  set environmentValues(values: EnvironmentValues | undefined) {
    this.setJSON(this.persist, PersistKeys.ENVIRONMENT_VALUES, values);
  }

  /** The person to whom the stored drafts belong. */
  get draftsOwner(): string | undefined {
    // `claimDrafts` writes it in lower case and compares it exactly, so a value set elsewhere in
    // another case would make it delete the drafts.
    return this.persist.getString(PersistKeys.DRAFTS_OWNER);
  }
  set draftsOwner(owner: string | undefined) {
    this.setValueOrRemove(this.persist, PersistKeys.DRAFTS_OWNER, owner);
  }

  getSubscribedPushTopics(service: PushTopicService): string[] {
    return this.getJSON(this.persist, TOPIC_KEYS[service]) ?? [];
  }
  setSubscribedPushTopics(service: PushTopicService, topics: readonly string[] | undefined): void {
    // An empty list is removed rather than stored as "[]". The getter returns an empty array in
    // both cases.
    this.setJSON(this.persist, TOPIC_KEYS[service], topics?.length ? topics : undefined);
  }

  get isBiometricEnabled(): boolean {
    // A key that was never set reads as false, whereas the setter stores false explicitly.
    return this.general.getBoolean(GeneralKeys.IS_BIOMETRIC_ENABLED) ?? false;
  }
  set isBiometricEnabled(isEnabled: boolean) {
    this.general.set(GeneralKeys.IS_BIOMETRIC_ENABLED, isEnabled);
  }

  get companyValidation(): StoredCompanyValidation | undefined {
    return this.getJSON(this.general, GeneralKeys.COMPANY_VALIDATION);
  }
  set companyValidation(validation: StoredCompanyValidation | undefined) {
    this.setJSON(this.general, GeneralKeys.COMPANY_VALIDATION, validation);
  }
}
