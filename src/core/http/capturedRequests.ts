/*
 * Keeps the latest exchanges in a list in memory, newest first, unless `IS_PROD_MODE` is set.
 * `captureExchange` waits for an idle moment, builds a record with the helpers that remove
 * secrets, and adds it to the list if the same person is still there. The list is emptied when the
 * person leaves.
 */
import { whenIdle } from '@/utils/whenIdle';
import { IS_PROD_MODE } from '../config/BuildConfig';
import {
  isPasswordAddress,
  isPayAddress,
  withoutSecrets,
  withoutSecretsInAddress,
} from '../logging/withoutSecrets';
import { rememberPerson, whenPersonLeaves } from '../session/forgetPerson';
import type { HttpRequest } from './send';

/** A request and its response, kept in memory for the developer menu. */
export type CapturedRequest = {
  url: string;
  method: string;
  response: unknown;
  timestamp: number;
  params: unknown;
  status?: number;
  uniqueId: string;
  responseTimeMs: string;
};

const LIMIT = 200;

/**
 * Replaced by a new array on each change and not modified, so a list already handed out by
 * `getNetworkRequestInfo` stays as it was.
 */
let captured: readonly CapturedRequest[] = [];

/** The developer menu only exists in these builds. */
export const shouldCaptureNetworkRequests = !IS_PROD_MODE;

export function captureNetworkRequest(record: CapturedRequest): void {
  // The newest record comes first, so the cut drops the oldest: record 201 pushes out the first.
  if (shouldCaptureNetworkRequests) captured = [record, ...captured].slice(0, LIMIT);
}

export const getNetworkRequestInfo = () => captured;

export function clearNetworkRequests(): void {
  captured = [];
}

whenPersonLeaves(clearNetworkRequests);

type Answer = { status?: number; body?: unknown; headers?: Headers };

function describeBody(url: string, { status, body }: Answer): unknown {
  if (status === undefined) return 'Network Error';
  return isPayAddress(url) ? undefined : withoutSecrets(body);
}

export function describeExchange(request: HttpRequest, answer: Answer): CapturedRequest {
  const { url, method = 'GET', params } = request;
  const timestamp = Date.now();
  // The header is in seconds: "0.1234" becomes "123.40" ms.
  const seconds = answer.headers?.get('x-runtime');
  return {
    url: withoutSecretsInAddress(url),
    method,
    response: describeBody(url, answer),
    timestamp,
    params: isPasswordAddress(url) ? undefined : withoutSecrets(params),
    status: answer.status,
    uniqueId: `${timestamp}-${Math.floor(Math.random() * 10_000)}`,
    responseTimeMs: seconds ? (Number(seconds) * 1000).toFixed(2) : '--',
  };
}

/** Runs when the client is idle, because removing secrets from a long response takes time. */
export function captureExchange(request: HttpRequest, answer: Answer): void {
  if (!shouldCaptureNetworkRequests) return;
  // Has to be taken now. In the idle callback it would be too late to notice that the person left
  // in between, and the record would land in the list after it was emptied.
  const isStillHere = rememberPerson();
  whenIdle(() => {
    if (isStillHere()) captureNetworkRequest(describeExchange(request, answer));
  });
}
