/*
 * Lists the storage keys of earlier releases and says what becomes of each: moved to one of
 * today's stores under a given name and type, handled by itself, or dropped. The tables hold data
 * only. The set built from them at load time answers whether a key belongs to the app.
 */
import {
  GeneralStorageKeysEnum as General,
  PersistStorageKeysEnum as Persist,
} from './storageKeys';

type Kind = 'text' | 'boolean' | 'number';
type Move = readonly [to: string, kind: Kind];

const GENERAL: Record<string, Move> = {
  biometricEnabled: [General.IS_BIOMETRIC_ENABLED, 'boolean'],
  isBiometricModalShown: [General.IS_BIOMETRIC_MODAL_SHOWN, 'boolean'],
  is_send_device_token_api_called: [General.IS_DEVICE_TOKEN_SENT, 'boolean'],
  '@expense_enabled': [General.IS_EXPENSE_ENABLED, 'boolean'],
  '@chatbot_enabled': [General.IS_CHATBOT_ENABLED, 'boolean'],
  CHAT_HISTORY_KEY: [General.KELVO_AI_CHAT_HISTORY, 'text'],
  punch_block_end_at: [General.PUNCH_BLOCK_END_AT, 'number'],
};

const PERSIST: Record<string, Move> = {
  '@lang': [Persist.LOCALE, 'text'],
  langPreference: [Persist.LANGUAGE_PREFERENCE, 'text'],
  '@slug': [Persist.SLUG, 'text'],
  '@client_env': [Persist.CLIENT_ENV, 'text'],
  customEnv: [Persist.CUSTOM_ENV, 'text'],
  environmentValues: [Persist.ENVIRONMENT_VALUES, 'text'],
  '@ewa_welcome_shows': [Persist.HAS_SEEN_EWA_WELCOME, 'boolean'],
  '@hasSeenReceiptScanningSteps': [Persist.HAS_SEEN_RECEIPT_SCANNING_STEPS, 'boolean'],
  '@isFirstKelvoAiSession': [Persist.HAS_OPENED_KELVO_AI, 'boolean'],
  '@isKelvoAiLanguageSelected': [Persist.KELVO_AI_LANGUAGE, 'text'],
};

/**
 * These names stay the same; only the store that holds them is new.
 */
const STORE_PERSIST: Record<string, Move> = {
  'persist:root': ['persist:root', 'text'],
  'redesign-switch': ['redesign-switch', 'text'],
  quickActions: ['quickActions', 'text'],
};

/** For each of today's stores: the keys of earlier releases, with their new names and types. */
export const MOVED_KEYS = { general: GENERAL, persist: PERSIST, storePersist: STORE_PERSIST };

/**
 * These three have no entry in `MOVED_KEYS`, so code that walks through the tables doesn't meet
 * them.
 */
export const LEGACY_TOKEN = '@token';
export const LEGACY_PUSH_TOKEN = 'notification_token';
export const LEGACY_SECOND_REGION = '@zqt';

/** No longer used; deleted. */
const DROPPED_KEYS = ['@BASE_URL', '@userName', '@currencyType', 'CHAT_HISTORY_TIMESTAMP'];

/** Keys with personal data, which are deleted at sign-out. */
export const LEGACY_USER_KEYS = [LEGACY_TOKEN, LEGACY_PUSH_TOKEN, ...Object.keys(GENERAL)];

/**
 * A key missing from every list counts as another library's. For example, 'quickActions' is found
 * through `STORE_PERSIST`, but a key that is taken out of its table has to go into `DROPPED_KEYS`
 * to stay recognized.
 */
const APP_OWNED_KEYS = new Set([
  ...LEGACY_USER_KEYS,
  ...Object.keys(PERSIST),
  ...Object.keys(STORE_PERSIST),
  LEGACY_SECOND_REGION,
  ...DROPPED_KEYS,
]);

/** Other libraries use the same store. Their keys must not be touched. */
export const getIsAppOwnedKey = (key: string): boolean => APP_OWNED_KEYS.has(key);
