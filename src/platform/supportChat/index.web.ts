import { alerts } from '../alerts';
import { hooks } from '../testHooks/hooks.web';
import { say } from '../testHooks/say.web';
import type { SupportChat } from './contract';

/** The chat is simulated in test builds, which have device hooks, and missing everywhere else. */
async function requireHooks() {
  if (!hooks) throw new Error('The support chat is not available');
  return hooks;
}

export const supportChat: SupportChat = {
  start: async () => void (await requireHooks()),
  signIn: async () => void (await requireHooks()),
  signOut: async () => void (await requireHooks()),
  open: async () => {
    const { record } = await requireHooks();
    record.opened.push('support-chat');
    alerts.alert(
      say('Support chat', 'محادثة الدعم'),
      say(
        'This build has no connection to the messaging service.',
        'لا تتصل هذه النسخة بخدمة المراسلة.',
      ),
    );
  },
};
