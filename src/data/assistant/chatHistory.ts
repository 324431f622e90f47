import dayjs from 'dayjs';
import { jLogger } from '@/core/logging/jLogger';
import { getStorage } from '@/core/storage/getStorage';
import { GeneralStorageKeysEnum as Keys } from '@/core/storage/storageKeys';
import type { AssistantChatMessage } from './AssistantChat';

export type AssistantChatHistory = {
  messages: AssistantChatMessage[];
  /** The formatted time that is shown above the chat. */
  chatStartTime: string;
  initialChatTimeStamp: number;
};

const LIFETIME_HOURS = 24;

/** Saves a finished chat. A failure is only logged: the next chat then starts empty. */
export function saveMessages(
  messages: AssistantChatMessage[],
  chatStartTime: string,
  initialChatTimeStamp: number,
): void {
  const history: AssistantChatHistory = { messages, chatStartTime, initialChatTimeStamp };
  try {
    getStorage().general.set(Keys.KELVO_AI_CHAT_HISTORY, JSON.stringify(history));
  } catch (failure) {
    jLogger.error(failure, 'Error saving chat messages');
  }
}

/** The chat that was saved last; an empty array when there is none. */
export function getSavedMessages(): AssistantChatHistory | never[] {
  try {
    const text = getStorage().general.getString(Keys.KELVO_AI_CHAT_HISTORY);
    return text ? JSON.parse(text) : [];
  } catch (failure) {
    jLogger.error(failure, 'Error loading chat messages');
    return [];
  }
}

export const forgetSavedMessages = () => getStorage().general.remove(Keys.KELVO_AI_CHAT_HISTORY);

export const getCurrentTimestamp = (): number => Date.now();

/** Only whole hours count. */
export const isTimestampDifferenceGreaterThan24Hours = (
  first: number | undefined,
  second: number,
): boolean => dayjs(second).diff(first ?? second, 'hour') >= LIFETIME_HOURS;
