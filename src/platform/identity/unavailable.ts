import { t } from '@/i18n/i18n';
import type { IdentityPrompts } from './contract';

/** People read this, because the buttons of both providers stand on nearly every sign-in screen. */
const refuse = (provider: 'microsoft' | 'google') => (): Promise<never> =>
  Promise.reject(new Error(t('label.provider_not_available', { provider: t(provider) })));

/** The providers' prompts need their makers' native parts, which this client does not carry. */
export const unavailable: IdentityPrompts = {
  signInWithMicrosoft: refuse('microsoft'),
  signInWithGoogle: refuse('google'),
  signOutOfGoogle: async () => undefined,
  solveChallenge: () => Promise.reject(new Error('The sign-in challenge is not available')),
};
