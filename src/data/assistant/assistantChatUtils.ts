import { BuildConfig, IS_PROD_MODE } from '@/core/config/BuildConfig';
import { getIsOci } from '@/core/config/regions';
import { handleApi } from '@/core/http/handleApi';
import { jLogger } from '@/core/logging/jLogger';
import { runWrite } from '@/core/query/runWrite';
import { getStorage } from '@/core/storage/getStorage';
import { encodedString } from '@/utils/texts';
import type { AssistantChatMessage, Feedback } from './AssistantChat';

export const htmlTagRegex = /<\/?[a-z][a-z0-9]*\b[^>]*>/i;

export const hasTags = (text: string): boolean => htmlTagRegex.test(text);

/** The assistant's host in the company's region, if it has one. */
export function getKelviBaseUrl(): string {
  const { KELVOAI_BASE_URL, ZQT_KELVOAI_BASE_URL } = BuildConfig;
  return IS_PROD_MODE && getIsOci() ? ZQT_KELVOAI_BASE_URL : KELVOAI_BASE_URL;
}

/** In test builds, the setting contains the scheme as well. */
function getAddress(path: string): string {
  const host = getKelviBaseUrl();
  return `${/^https?:/.test(host) ? host : `https://${host}`}${path}`;
}

/**
 * Opens the chat's socket. Browsers can't set headers on one, so the credentials travel as its
 * subprotocol.
 */
export function openAssistantSocket(): WebSocket {
  const { accessToken: access_token, slug } = getStorage();
  const credentials = encodedString(JSON.stringify({ access_token, slug }))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replace(/=+$/, '');
  return new WebSocket(getAddress('/api/v1/ask/ws').replace(/^http/, 'ws'), [credentials]);
}

export type UpdateMessages = (
  change: (messages: AssistantChatMessage[]) => AssistantChatMessage[],
) => void;

/**
 * Sends the person's rating of an answer, and shows it in the chat once the service has accepted
 * it.
 */
export const sendFeedback = (
  slug: string,
  message_id: AssistantChatMessage['messageId'],
  feedbackValue: Feedback,
  update: UpdateMessages,
  onError: (failure: Error) => void,
) =>
  runWrite({
    name: ['rate-answer', message_id],
    changes: [],
    isRepeatable: true,
    send: async () => {
      const { status } = await handleApi<{ status?: string }>({
        url: getAddress('/api/v1/submit_response_feedback'),
        method: 'POST',
        customHeaders: { slug },
        data: { message_id, feedback_signal: feedbackValue },
      });
      if (status !== 'Successfully Submitted') throw new Error();
    },
    onSuccess: () =>
      update((messages) =>
        messages.map((entry) =>
          entry.messageId === message_id ? { ...entry, feedbackValue } : entry,
        ),
      ),
    onError: (failure) => {
      jLogger.warn(failure, 'Error sending feedback');
      onError(failure);
    },
  });
