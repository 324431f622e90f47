import { BuildConfig, IS_PROD_MODE } from '@/core/config/BuildConfig';
import { getIsOci } from '@/core/config/regions';
import { handleApi } from '@/core/http/handleApi';
import { getStorage } from '@/core/storage/getStorage';
import { encodedString } from '@/utils/texts';
import type { Feedback } from './AssistantChat';

export const htmlTagRegex = /<\/?[a-z][a-z0-9]*\b[^>]*>/i;

export const hasTags = (text: string): boolean => htmlTagRegex.test(text);

/** The assistant's host in the company's region, if it has one. A test build names the scheme with it. */
export function getKelviBaseUrl(): string {
  const { KELVOAI_BASE_URL, ZQT_KELVOAI_BASE_URL } = BuildConfig;
  const host = IS_PROD_MODE && getIsOci() ? ZQT_KELVOAI_BASE_URL : KELVOAI_BASE_URL;
  return !host || /^https?:/.test(host) ? host : `https://${host}`;
}

/** Opens the chat's connection. Who asks is said only in the name of the protocol. */
export function openAssistantSocket(): WebSocket {
  const { accessToken: access_token, slug } = getStorage();
  const credentials = encodedString(JSON.stringify({ access_token, slug }))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replace(/=+$/, '');
  const address = getKelviBaseUrl().replace(/^http/, 'ws');
  return new WebSocket(`${address}/api/v1/ask/ws`, [credentials]);
}

/** Fails when the service doesn't take it. */
export async function sendFeedback(message_id: number | string | undefined, value: Feedback) {
  const { status } = await handleApi<{ status?: string }>({
    url: `${getKelviBaseUrl()}/api/v1/submit_response_feedback`,
    method: 'POST',
    data: { message_id, feedback_signal: value },
  });
  if (status !== 'Successfully Submitted') throw new Error();
}
