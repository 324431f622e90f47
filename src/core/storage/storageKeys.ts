/**
 * Names the entries of the new storage, grouped by how long they live: tokens, personal data and
 * data about the device. The strings are what is written to the device, so changing one makes
 * values stored under the old string unreachable, whereas renaming a property only affects code.
 * MIGRATION_DONE belongs to the group kept at sign-out; otherwise the migration would run again
 * after each one. `as const` keeps the exact strings as types.
 */
export const ProfileTokenKeysEnum = {
  ACCESS_TOKEN: 'access_token',
  REFRESH_TOKEN: 'refresh_token',
  FCM_TOKEN: 'fcm_token',
} as const;

/** Personal data, deleted at sign-out. */
export const GeneralStorageKeysEnum = {
  IS_BIOMETRIC_ENABLED: 'is_biometric_enabled',
  IS_BIOMETRIC_MODAL_SHOWN: 'is_biometric_modal_shown',
  IS_DEVICE_TOKEN_SENT: 'is_device_token_sent',
  IS_EXPENSE_ENABLED: 'is_expense_enabled',
  IS_CHATBOT_ENABLED: 'is_chatbot_enabled',
  KELVO_AI_CHAT_HISTORY: 'kelvo_ai_chat_history',
  PUNCH_BLOCK_END_AT: 'punch_block_end_at',
  PUNCH_BLOCK_LENGTH: 'punch_block_length',
  COMPANY_VALIDATION: 'company_validation',
} as const;

/** Data about the device, kept at sign-out. */
export const PersistStorageKeysEnum = {
  LOCALE: 'locale',
  MIGRATION_DONE: 'migration_done',
  SLUG: 'slug',
  CLIENT_ENV: 'client_env',
  LANGUAGE_PREFERENCE: 'language_preference',
  CUSTOM_ENV: 'custom_env',
  ENVIRONMENT_VALUES: 'environment_values',
  HAS_SEEN_EWA_WELCOME: 'has_seen_ewa_welcome',
  HAS_SEEN_RECEIPT_SCANNING_STEPS: 'has_seen_receipt_scanning_steps',
  HAS_OPENED_KELVO_AI: 'has_opened_kelvo_ai',
  KELVO_AI_LANGUAGE: 'kelvo_ai_language',
  SUBSCRIBED_PUSH_TOPICS_FCM: 'subscribed_push_topics_fcm',
  SUBSCRIBED_PUSH_TOPICS_HMS: 'subscribed_push_topics_hms',
  DRAFTS_OWNER: 'drafts_owner',
  HAS_FOREIGN_PUSH_TOKEN: 'has_foreign_push_token',
  SINGLE_SIGN_ON_BEGUN_AT: 'single_sign_on_begun_at',
} as const;
