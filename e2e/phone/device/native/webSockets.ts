/*
 * Relays the client's websocket calls to a worker thread per connection and emits the thread's
 * events back under the client's number. `threads` links the two, so orders for a number that was
 * never connected are dropped.
 */
import { URL } from 'node:url';
import { Worker } from 'node:worker_threads';
import { plan } from '../plan.ts';
import { emit } from './callClient.ts';
import { findWorld } from './callService.ts';
import { standIn } from './standIn.ts';
import type { SocketEvent, SocketPlan } from './webSocketThread.ts';

const THREAD = new URL('webSocketThread.ts', import.meta.url);

type Settings = { headers?: Record<string, string> };

/** Stand-in for React Native's websockets. The client numbers its connections. */
export function webSocketModule() {
  const threads = new Map<number, Worker>();
  const order = (id: number, text?: string) => threads.get(id)?.postMessage(text);
  return standIn({
    connect(url: string, protocols: string[] | null, { headers }: Settings, id: number) {
      // Only the path and query of the requested address are kept. The `host` header comes last so
      // that it overrides one from the client.
      const place = new URL(url);
      const workerData: SocketPlan = {
        address: `ws://127.0.0.1:${plan.port}${place.pathname}${place.search}`,
        protocols: protocols ?? [],
        headers: { ...headers, host: findWorld(place) },
      };
      const thread = new Worker(THREAD, { workerData });
      threads.set(id, thread);
      thread.on('message', ({ name, ...event }: SocketEvent) => emit(name, { ...event, id }));
    },
    send: (text: string, id: number) => order(id, text),
    // Without a text the thread closes the connection; an empty text is still sent.
    close: (_code: number, _reason: string, id: number) => order(id),
  });
}
