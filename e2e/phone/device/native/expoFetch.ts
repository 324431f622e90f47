/*
 * Lets the client's `fetch` reach the local service through `callService`. The client creates a
 * response first and passes it to a request, whose `start` fills it once the whole body has
 * arrived.
 */
import { TextDecoder } from 'node:util';
import { callService, type ServiceAnswer } from './callService.ts';
import { SharedObject } from './expoClasses.ts';

/** Stand-in for Expo's native HTTP client, which the client's `fetch` uses. */
class NativeResponse extends SharedObject {
  answer?: ServiceAnswer;
  url = '';
  readonly bodyUsed = false;
  readonly statusText = '';
  readonly redirected = false;

  get status() {
    // Until the answer is there, the status is -1.
    return this.answer?.status ?? -1;
  }
  get _rawHeaders() {
    return this.answer?.headers ?? [];
  }
  async startStreaming() {
    return this.answer?.body ?? null;
  }
  cancelStreaming() {}
  async arrayBuffer() {
    // The copy has a buffer of its own, while a Node `Buffer` can be a small part of a larger
    // shared one.
    return Uint8Array.from(this.answer?.body ?? []).buffer;
  }
  async text() {
    return new TextDecoder().decode(this.answer?.body);
  }
}

type RequestSettings = { method?: string; headers?: [string, string][] };

class NativeRequest extends SharedObject {
  readonly #response: NativeResponse;
  #cancel?: () => void;

  constructor(response: NativeResponse) {
    super();
    this.#response = response;
  }
  async start(url: string, { method = 'GET', headers = [] }: RequestSettings, body?: Uint8Array) {
    const call = callService({ method, url, headers, body });
    // Kept before the wait, so that `cancel` works while the answer is pending.
    this.#cancel = call.cancel;
    this.#response.answer = await call.answer;
    this.#response.url = url;
    return this.#response;
  }
  cancel() {
    this.#cancel?.();
  }
}

export const expoFetch = { NativeRequest, NativeResponse };
