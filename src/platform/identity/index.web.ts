/*
 * Answers the sign-in prompts with an alert if device hooks exist, and otherwise exports the
 * prompts that refuse. A made-up prompt first looks for an answer preset in the hooks; without one
 * it asks the person, whose choice settles the promise.
 */
import { type TranslationKey, t } from '@/i18n/i18n';
import { alerts } from '../alerts';
import { hooks } from '../testHooks/hooks.web';
import { say } from '../testHooks/say.web';
import type { IdentityPrompts, IdentityResult } from './contract';
import { unavailable } from './unavailable';

/** Asks in an alert how the provider's sign-in should end. */
const prompt = (provider: string, title?: TranslationKey) => async (): Promise<IdentityResult> => {
  if (hooks?.report.identity) return hooks.report.identity;
  // Either button and dismissing the alert all resolve the promise, so the caller isn't left
  // waiting. Dismissal counts as cancelling.
  return new Promise((resolve) => {
    alerts.alert(
      title ? t(title) : provider,
      say(
        'This build has no connection to the provider. Go on with a made-up answer?',
        'لا تتصل هذه النسخة بمزوّد الخدمة. هل تريد المتابعة بإجابة تجريبية؟',
      ),
      [
        { text: say('Cancel', 'إلغاء'), style: 'cancel', onPress: () => resolve('cancelled') },
        {
          text: say('Go on', 'متابعة'),
          // The provider `Google` gives the token `made-up-google`.
          onPress: () => resolve({ token: `made-up-${provider.toLowerCase()}` }),
        },
      ],
      { onDismiss: () => resolve('cancelled') },
    );
  });
};

const madeUp: IdentityPrompts = {
  signInWithMicrosoft: prompt('Microsoft'),
  signInWithGoogle: prompt('Google'),
  signOutOfGoogle: async () => undefined,
  solveChallenge: prompt('Challenge', 'label.verify_identity'),
};

/** Only test builds have device hooks; everywhere else no provider's answer may be made up. */
export const identity = hooks ? madeUp : unavailable;
