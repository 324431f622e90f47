/*
 * Builds the chat's entries: a question brings a loader with it, and the reply read from a frame
 * takes that loader's place. The arrays passed in are not modified, so the functions suit React
 * state updaters.
 */
import type { AssistantChatMessage, AssistantReplyFrame } from './AssistantChat';

type Messages = readonly AssistantChatMessage[];

export const withoutLoaders = (messages: Messages) =>
  messages.filter(({ showLoader }) => !showLoader);

/** Removes earlier loaders first: a reply replaces only the last one. */
export const addQuestion = (messages: Messages, message: string): AssistantChatMessage[] => [
  ...withoutLoaders(messages),
  { type: 'client', message },
  { type: 'bot', message: '...', showLoader: true },
];

/** Returns undefined for anything but a JSON object. */
export function readFrame(text: unknown): AssistantReplyFrame | undefined {
  try {
    const frame: unknown = JSON.parse(String(text));
    // `typeof null` is 'object' too, hence the second check.
    return typeof frame === 'object' && frame !== null ? frame : undefined;
  } catch {
    return undefined;
  }
}

/**
 * An answer outranks info, and info outranks an error; empty strings are passed over.
 */
function getText({ answer, info, error }: AssistantReplyFrame): string {
  if (answer) return answer;
  if (info) return `⏹️ ${info}`;
  return error ? `📌 ${error}` : '';
}

export function addReply(messages: Messages, frame: AssistantReplyFrame): AssistantChatMessage[] {
  if (messages.length === 0) return [];
  // Without a loader at the end, nothing is dropped and the reply is appended.
  const before = messages.at(-1)?.showLoader ? messages.slice(0, -1) : messages;
  return [
    ...before,
    {
      type: 'bot',
      message: getText(frame),
      messageId: frame.message_id,
      showFeedbackOptions: Boolean(frame.answer),
      showLoader: false,
    },
  ];
}
