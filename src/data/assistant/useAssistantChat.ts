import dayjs from 'dayjs';
import { useState } from 'react';
import { getStorage } from '@/core/storage/getStorage';
import { PersistStorageKeysEnum as Keys } from '@/core/storage/storageKeys';
import { t } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import { useCurrentUser } from '../session/useCurrentUser';
import type { AssistantChatMessage, AssistantLanguage, Feedback } from './AssistantChat';
import { sendFeedback } from './assistantChatUtils';
import { addQuestion, addReply, readFrame, withoutLoaders } from './chatEntries';
import { type AssistantChatHistory, saveMessages, takeSavedChat } from './chatHistory';
import { useAssistantSocket } from './useAssistantSocket';

const getSavedLanguage = () => {
  const saved = getStorage().persist.getString(Keys.KELVO_AI_LANGUAGE);
  return saved === 'ar' || saved === 'en' ? saved : undefined;
};

const getOffer = (language?: AssistantLanguage): AssistantChatMessage => ({
  type: 'bot',
  message: t('communication.how_can_i_help_you', { language }),
});

const getGreeting = (employee_name: string): AssistantChatMessage[] => [
  {
    type: 'bot',
    // Two spaces at the end of a line keep it apart from the next.
    message: `${t('hi_welcome_to_kelvoai', { employee_name })}  \n ${t('communication.which_language_do_you_prefer')}`,
    isInitialMessage: true,
  },
  { type: 'client', message: '', showSelectLanguageOption: true, isInitialMessage: true },
];

/** Goes on with the chat of the last day, or begins a new one. */
function begin(name: string): AssistantChatHistory {
  const now = dayjs();
  const write = (format: string) => keepLeftToRight(now.locale('en').format(format));
  const saved = takeSavedChat();
  const greeting = getSavedLanguage() ? [] : getGreeting(name);
  if (saved && saved !== 'expired') {
    const messages = saved.messages.filter(({ isInitialMessage }) => !isInitialMessage);
    return { ...saved, messages: [...greeting, ...messages] };
  }
  return {
    messages: saved === 'expired' ? [...greeting, getOffer()] : greeting,
    chatStartTime: `${write('D MMM')} ${t('at')} ${write('h:mm A')}`,
    initialChatTimeStamp: now.valueOf(),
  };
}

/** The person's talk with the assistant, from its greeting to its end. */
export function useAssistantChat() {
  const { locale } = useTranslation();
  const name = useCurrentUser(
    (user) => (locale === 'ar' ? user?.name_ar : user?.full_name_i18n) ?? '',
  );
  const [start] = useState(() => begin(name));
  const [messages, setMessages] = useState(start.messages);
  const [isAwaiting, setIsAwaiting] = useState(false);
  const { send, ...connection } = useAssistantSocket({
    onMessage: (text) => {
      setIsAwaiting(false);
      const frame = readFrame(text);
      setMessages((held) => (frame ? addReply(held, frame) : withoutLoaders(held)));
    },
    // The answer would have come on the connection that is gone.
    onLost: () => {
      setIsAwaiting(false);
      setMessages(withoutLoaders);
    },
  });

  const rate = async (messageId: AssistantChatMessage['messageId'], value: Feedback) => {
    const show = (feedbackValue: Feedback | undefined) =>
      setMessages((held) =>
        held.map((entry) => (entry.messageId === messageId ? { ...entry, feedbackValue } : entry)),
      );
    show(value);
    try {
      await sendFeedback(messageId, value);
    } catch (failure) {
      show(undefined);
      throw failure;
    }
  };

  return {
    ...connection,
    messages,
    startedAt: start.chatStartTime,
    canSend: connection.isOpen && !isAwaiting,
    ask: (question: string) => {
      send({ user_input: question, lang: getSavedLanguage() ?? locale, source: 'kelvo_mobile' });
      setIsAwaiting(true);
      setMessages((held) => addQuestion(held, question));
    },
    chooseLanguage: (language: AssistantLanguage) => {
      getStorage().persist.set(Keys.KELVO_AI_LANGUAGE, language);
      setMessages((held) => [...held, getOffer(language)]);
    },
    rate,
    save: () => saveMessages({ ...start, messages }),
  };
}
