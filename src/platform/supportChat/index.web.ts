import { alerts } from '../alerts';
import { hooks } from '../testHooks/hooks.web';
import type { SupportChat } from './contract';

/** Stands in for the conversation, and only where device hooks do so for the whole phone. */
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
    alerts.alert('Support chat', 'This build has no connection to the messaging service.');
  },
};
