/*
 * Holds the chat with the assistant as React state. `begin` supplies the first entries, from the
 * saved chat or a new one; after that, questions, socket frames and ratings change `messages`
 * through state updaters. A question is sent before it is shown, and the input stays disabled
 * until a frame arrives or the connection is lost. The chosen language is stored at once, but the
 * chat itself is stored when the caller calls `save`.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { jLogger } from '@/core/logging/jLogger';
import { getStorage } from '@/core/storage/getStorage';
import { PersistStorageKeysEnum as Keys } from '@/core/storage/storageKeys';
import { getAppLocale, t } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { keepLeftToRight, startRightToLeft } from '@/utils/keepLeftToRight';
import { useCurrentUser } from '../session/useCurrentUser';
import type { AssistantChatMessage, AssistantLanguage, Feedback } from './AssistantChat';
import { sendFeedback } from './assistantChatUtils';
import { addQuestion, addReply, readFrame, withoutLoaders } from './chatEntries';
import {
  type AssistantChatHistory,
  forgetSavedMessages,
  getCurrentTimestamp,
  getSavedMessages,
  isTimestampDifferenceGreaterThan24Hours,
  saveMessages,
} from './chatHistory';
import { useAssistantSocket } from './useAssistantSocket';

/**
 * Any other stored value counts as no choice: answers then follow the app's language, and the
 * greeting asks again.
 */
const getSavedLanguage = () => {
  const saved = getStorage().persist.getString(Keys.KELVO_AI_LANGUAGE);
  return saved === 'ar' || saved === 'en' ? saved : undefined;
};

/** The language for answers to the next question. */
const getSelectedLanguage = (): AssistantLanguage => getSavedLanguage() ?? getAppLocale();

const getOffer = (language?: AssistantLanguage): AssistantChatMessage => ({
  type: 'bot',
  message: t('communication.how_can_i_help_you', { language }),
});

const getGreeting = (employee_name: string): AssistantChatMessage[] => [
  {
    type: 'bot',
    // Markdown: two trailing spaces break the line.
    message: `${t('hi_welcome_to_kelvoai', { employee_name })}  \n ${t('communication.which_language_do_you_prefer')}`,
    isInitialMessage: true,
  },
  { type: 'client', message: '', showSelectLanguageOption: true, isInitialMessage: true },
];

/** Continues the saved chat when it is less than a day old, and starts a new one otherwise. */
function begin(name: string): AssistantChatHistory {
  const now = getCurrentTimestamp();
  // The English locale applies to the month and to AM or PM, whatever the app's language is.
  const write = (format: string) => keepLeftToRight(dayjs(now).locale('en').format(format));
  const greeting = getSavedLanguage() ? [] : getGreeting(name);
  const saved = getSavedMessages();
  // Without a saved chat the result is an empty array, which has no `messages` key.
  const isSaved = 'messages' in saved;
  // A chat begun 23 hours and 59 minutes ago counts as 23 hours and continues; at 24 hours it is
  // expired.
  const isExpired =
    isSaved && isTimestampDifferenceGreaterThan24Hours(saved.initialChatTimeStamp, now);
  if (isExpired) forgetSavedMessages();
  else if (isSaved) {
    // The old greeting is removed before a current one is put in front; otherwise it would appear
    // twice, or remain after a language was chosen.
    const messages = saved.messages.filter(({ isInitialMessage }) => !isInitialMessage);
    return { ...saved, messages: [...greeting, ...messages] };
  }
  return {
    messages: isExpired ? [...greeting, getOffer()] : greeting,
    chatStartTime: startRightToLeft(`${write('D MMM')} ${t('at')} ${write('h:mm A')}`),
    initialChatTimeStamp: now,
  };
}

/** State and actions of the chat with the assistant. */
export function useAssistantChat() {
  const { locale } = useTranslation();
  const name = useCurrentUser(
    (user) => (locale === 'ar' ? user?.name_ar || user?.name : user?.full_name_i18n) ?? '',
  );
  // The initializer's result is kept across renders. A continued chat also keeps its first
  // timestamp when saved again, so its day counts from the start and not from the last save.
  const [start] = useState(() => begin(name));
  const [messages, setMessages] = useState(start.messages);
  const [isAwaiting, setIsAwaiting] = useState(false);
  const { send, ...connection } = useAssistantSocket({
    onMessage: (text) => {
      // Even an unreadable frame frees the input; its loader is then removed without a reply.
      setIsAwaiting(false);
      const frame = readFrame(text);
      setMessages((held) => (frame ? addReply(held, frame) : withoutLoaders(held)));
    },
    // The answer could only have arrived on the connection that was lost.
    onLost: () => {
      setIsAwaiting(false);
      setMessages(withoutLoaders);
    },
  });

  return {
    ...connection,
    messages,
    startedAt: start.chatStartTime,
    isInputDisabled: isAwaiting,
    /** Returns whether the question was sent. */
    sendMessage: (question: string): boolean => {
      try {
        // When this throws, neither the question nor a loader has been added, so the chat stays as
        // it was and the caller gets false.
        send({ user_input: question, lang: getSelectedLanguage(), source: 'kelvo_mobile' });
      } catch (failure) {
        jLogger.error(failure, 'Error in sending message');
        return false;
      }
      setIsAwaiting(true);
      setMessages((held) => addQuestion(held, question));
      return true;
    },
    chooseLanguage: (language: AssistantLanguage) => {
      getStorage().persist.set(Keys.KELVO_AI_LANGUAGE, language);
      // The language is passed along because it can differ from the app's own.
      setMessages((held) => [...held, getOffer(language)]);
    },
    rate: (
      messageId: AssistantChatMessage['messageId'],
      value: Feedback,
      onError: (failure: Error) => void,
    ) => void sendFeedback(getStorage().slug ?? '', messageId, value, setMessages, onError),
    // Loaders are left out: a chat that is opened again would show them waiting for answers that
    // can't arrive.
    save: () =>
      saveMessages(withoutLoaders(messages), start.chatStartTime, start.initialChatTimeStamp),
  };
}
