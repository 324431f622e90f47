import { Buffer } from 'node:buffer';
import { type ClientRequest, request } from 'node:http';
import { buffer } from 'node:stream/consumers';
import { URL } from 'node:url';
import { EVENTS_NAME, SERVICE_NAME } from '../PhonePlan.ts';
import { plan } from '../plan.ts';

export type ServiceAnswer = { status: number; headers: [string, string][]; body: Uint8Array };

type Call = { method: string; url: string; headers: [string, string][]; body?: Uint8Array };

const TAKEN: ServiceAnswer = { status: 200, headers: [], body: Buffer.from('1') };

/** The phone's network: it reaches the local service and nothing else. */
export function callService({ method, url, headers, body }: Call) {
  const { hostname, host, pathname, search } = new URL(url);
  if (hostname === EVENTS_NAME) return { answer: Promise.resolve(TAKEN) };
  if (!hostname.endsWith('localhost'))
    return { answer: Promise.reject(new Error(`Unable to resolve host "${hostname}"`)) };
  const call: ClientRequest = request({
    host: '127.0.0.1',
    port: plan.port,
    path: pathname + search,
    method,
    headers: {
      ...Object.fromEntries(headers),
      host: hostname === SERVICE_NAME ? plan.world : host,
      connection: 'close',
    },
  });
  const answer = new Promise<ServiceAnswer>((resolve, reject) => {
    call.on('error', reject);
    call.on('response', async (response) =>
      resolve({
        status: response.statusCode ?? 0,
        headers: Object.entries(response.headers).map(([name, value]) => [name, String(value)]),
        body: await buffer(response),
      }),
    );
  });
  call.end(body && Buffer.from(body));
  return { answer, cancel: () => void call.destroy() };
}
