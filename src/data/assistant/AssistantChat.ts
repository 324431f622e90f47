export type Feedback = 'like' | 'dislike';
export type AssistantLanguage = 'en' | 'ar';

/** One entry of the chat, as it is shown and kept. */
export type AssistantChatMessage = {
  type: 'client' | 'bot';
  /** Markdown when the assistant wrote it. */
  message: string;
  messageId?: number | string;
  showFeedbackOptions?: boolean;
  /** Placeholder for an answer that is on its way. */
  showLoader?: boolean;
  feedbackValue?: Feedback;
  /** Part of the first greeting. */
  isInitialMessage?: boolean;
  showSelectLanguageOption?: boolean;
};

export type AssistantReplyFrame = {
  answer?: string;
  info?: string;
  error?: string;
  message_id?: number | string;
};
