/*
 * Shares through the system's sheet and copies through a clipboard library that is loaded on the
 * first copy.
 */
import { Share as SystemShare } from 'react-native';
import type { Share } from './contract';

export const share: Share = {
  share: async ({ title, text, url }) => {
    // The system's sheet has no field for an address.
    const message = [text, url].filter(Boolean).join('\n');
    const { action } = await SystemShare.share({ title, message }, { dialogTitle: title });
    // Android reports a closed sheet as shared too, so 'cancelled' comes from iOS.
    return action === SystemShare.dismissedAction ? 'cancelled' : 'shared';
  },
  copy: async (text) => {
    const { setStringAsync } = await import('expo-clipboard');
    await setStringAsync(text);
  },
};
