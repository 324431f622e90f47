import { t } from '@/i18n/i18n';
import type { IdentityPrompts } from './contract';

/** Translated, because people see this message: most sign-in screens offer both providers. */
const refuse = (provider: 'microsoft' | 'google') => (): Promise<never> =>
  Promise.reject(new Error(t('label.provider_not_available', { provider: t(provider) })));

/** The prompts need the providers' native SDKs, which the client doesn't include. */
export const unavailable: IdentityPrompts = {
  signInWithMicrosoft: refuse('microsoft'),
  signInWithGoogle: refuse('google'),
  signOutOfGoogle: async () => undefined,
  solveChallenge: () => Promise.reject(new Error('The sign-in challenge is not available')),
};
