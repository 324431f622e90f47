import dayjs from 'dayjs';
import { jLogger } from '@/core/logging/jLogger';
import { getStorage } from '@/core/storage/getStorage';
import { GeneralStorageKeysEnum as Keys } from '@/core/storage/storageKeys';
import type { AssistantChatMessage } from './AssistantChat';
import { withoutLoaders } from './chatEntries';

export type AssistantChatHistory = {
  messages: AssistantChatMessage[];
  /** As it stands above the chat. */
  chatStartTime: string;
  initialChatTimeStamp: number;
};

const LIFETIME_HOURS = 24;

export const saveMessages = ({ messages, ...start }: AssistantChatHistory) =>
  getStorage().general.set(
    Keys.KELVO_AI_CHAT_HISTORY,
    JSON.stringify({ messages: withoutLoaders(messages), ...start }),
  );

/** The chat that was ended last, or "expired" once, when it is too old to go on. */
export function takeSavedChat(): AssistantChatHistory | 'expired' | undefined {
  const { general } = getStorage();
  const text = general.getString(Keys.KELVO_AI_CHAT_HISTORY);
  if (!text) return undefined;
  try {
    const saved: AssistantChatHistory = JSON.parse(text);
    if (dayjs().diff(saved.initialChatTimeStamp, 'hour') < LIFETIME_HOURS) return saved;
    general.remove(Keys.KELVO_AI_CHAT_HISTORY);
    return 'expired';
  } catch (failure) {
    jLogger.error(failure, 'Error loading chat messages');
    return undefined;
  }
}
