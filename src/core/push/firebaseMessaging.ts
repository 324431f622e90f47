/*
 * Wraps the push platform for the `fcm` service; a failure to get the token is logged and becomes
 * null, while failed topic calls reach the caller.
 */
import { push } from '@/platform/push';
import { jLogger } from '../logging/jLogger';
import { dropForeignPushToken } from './giveUpPushToken';

const NO_TOKEN = 'FCM token unavailable';

/** The device's Firebase token, or null if there is none. */
export async function getMessagingToken(): Promise<string | null> {
  try {
    // Must come first: if the deletion fails, no token is returned.
    await dropForeignPushToken();
    return await push.getToken('fcm');
  } catch (failure) {
    jLogger.warn(failure instanceof Error ? failure : new Error(NO_TOKEN), NO_TOKEN);
    return null;
  }
}

export const subscribeToMsgTopic = (topic: string) => push.subscribeToTopic('fcm', topic);
export const unsubscribeFromMsgTopic = (topic: string) => push.unsubscribeFromTopic('fcm', topic);
