/*
 * Turns captured HTTP requests into what a list of them can show: labels for method and status, a
 * colour name for each, the filtered list and readable JSON. The functions keep no state.
 * getStatusColor parses the kind of text that getStatusText makes, so a new form of that text has
 * to suit both.
 */
import type { CapturedRequest } from '@/core/http/capturedRequests';
import { withoutSecrets } from '@/core/logging/withoutSecrets';
import { appColors } from '@/design-system/palette/appColors';

export const METHODS = ['GET', 'POST', 'PUT', 'DELETE', 'PATCH'] as const;

export const COLORS = {
  green: appColors.GREEN,
  blue: appColors.FILL_BLUE,
  orange: appColors.OrangeBold,
  purple: appColors.PurpleKelvoAiIcon,
  red: appColors.RedBold,
  grey: appColors.GRAY500,
} as const;

type Color = keyof typeof COLORS;

const METHOD_COLORS: Record<string, Color> = {
  GET: 'green',
  POST: 'blue',
  PUT: 'orange',
  PATCH: 'purple',
  DELETE: 'red',
};

export const getMethodText = (method?: string): string => method?.toUpperCase() || 'UNK';

export const getMethodColor = (method?: string): Color =>
  METHOD_COLORS[getMethodText(method)] ?? 'grey';

/** The status in the response's body, which is more precise than the HTTP status. */
export function getStatusText(response: unknown): string {
  if (!response) return '---';
  if (typeof response === 'string') return '400+';
  const { status, statusCode, error } = response as Record<string, unknown>;
  // Falsy values fall through: a status of 0 yields to statusCode, and a body with neither counts
  // as 200 unless it has an error.
  return String(status || statusCode || (error ? '400+' : '200'));
}

export function getStatusColor(text: string): Color {
  // parseInt stops at the first character that isn't a digit, so '400+' gives 400 and red. '---'
  // gives NaN, which fails each comparison and ends as grey.
  const status = Number.parseInt(text, 10);
  if (status >= 400) return 'red';
  if (status >= 300) return 'orange';
  return status >= 200 ? 'green' : 'grey';
}

export function filterRequests(
  requests: readonly CapturedRequest[],
  search: string,
  method?: string,
): CapturedRequest[] {
  const sought = search.toLowerCase();
  const byId = new Map<string, CapturedRequest>();
  for (const request of requests) {
    const isSought =
      request.url.toLowerCase().includes(sought) &&
      (!method || getMethodText(request.method) === method);
    // The first request with an id wins, and the Map keeps the order of insertion.
    if (isSought && !byId.has(request.uniqueId)) byId.set(request.uniqueId, request);
  }
  return [...byId.values()];
}

/** Used for showing and for copying. */
export const toReadableJson = (value: unknown): string =>
  JSON.stringify(withoutSecrets(value), null, 2) ?? '';

export const hasParameters = (params: unknown): boolean =>
  typeof params === 'object' && params !== null && Object.keys(params).length > 0;
