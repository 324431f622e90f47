import { Buffer } from 'node:buffer';
import { type ClientRequest, request } from 'node:http';
import { buffer } from 'node:stream/consumers';
import { URL } from 'node:url';
import { EVENTS_NAME, SERVICE_NAME } from '../PhonePlan.ts';
import { plan } from '../plan.ts';

export type ServiceAnswer = { status: number; headers: [string, string][]; body: Uint8Array };

type Call = { method: string; url: string; headers: [string, string][]; body?: Uint8Array };

const TAKEN: ServiceAnswer = { status: 200, headers: [], body: Buffer.from('1') };

/** Returns the host name by which the local service selects the world. */
export const findWorld = ({ hostname, host }: { hostname: string; host: string }) =>
  hostname === SERVICE_NAME ? plan.world : host;

/** Replaces the service's own address in its responses with the one that the client knows. */
function withKnownNames(body: Buffer, type = '') {
  if (!type.includes('json')) return body;
  return Buffer.from(body.toString().replaceAll(`//${plan.world}`, `//${SERVICE_NAME}`));
}

/** Sends a request of the phone. Only the local service can be reached. */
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
      host: findWorld({ hostname, host }),
      connection: 'close',
    },
  });
  const answer = new Promise<ServiceAnswer>((resolve, reject) => {
    call.on('error', reject);
    call.on('response', async (response) =>
      resolve({
        status: response.statusCode ?? 0,
        headers: Object.entries(response.headers).map(([name, value]) => [name, String(value)]),
        body: withKnownNames(await buffer(response), response.headers['content-type']),
      }),
    );
  });
  call.end(body && Buffer.from(body));
  return { answer, cancel: () => void call.destroy() };
}
