import { type IncomingMessage, Server } from 'node:http';
import { connect } from 'node:net';
import type { Duplex } from 'node:stream';
import { serve } from '@hono/node-server';
import type { ClientFiles } from './service/clientFiles.ts';
import { createService } from './service/createService.ts';
import type { Credentials } from './world/World.ts';

export type RunningService = { address: string; people: Record<string, Credentials> };

/** Starts the service; a taken port is an error. */
export function startService(
  client: ClientFiles,
  port: number,
  hostname = '127.0.0.1',
): Promise<RunningService> {
  const service = createService({ client, port: String(port) });
  return new Promise((resolve, reject) => {
    const server = serve({ fetch: service.fetch, port, hostname }, async () => {
      const demo = `http://127.0.0.1:${port}/sandbox/worlds/demo`;
      const { address, people } = await (await service.request(demo, { method: 'PATCH' })).json();
      resolve({ address, people });
    });
    // When a connection that was used before is dropped, a browser repeats the call by itself and
    // the failure stays hidden. So each connection serves one call.
    if (server instanceof Server) server.maxRequestsPerSocket = 1;
    server.on('error', reject);
    const forward =
      'bundler' in client ? forwardTo(Number(new URL(client.bundler).port)) : undefined;
    server.on('upgrade', (request: IncomingMessage, socket: Duplex, head: Buffer) => {
      if (service.talk(request, socket, head)) return;
      if (forward) forward(request, socket, head);
      else socket.destroy();
    });
  });
}

/** Hands the page's connection for hot reload on to the bundler. */
const forwardTo = (port: number) => (request: UpgradeRequest, socket: Duplex, head: Buffer) => {
  const bundler = connect(port, 'localhost', () => {
    const headers = request.rawHeaders.flatMap((value, index, all) =>
      index % 2 === 0 ? [`${value}: ${all[index + 1]}`] : [],
    );
    bundler.write(`GET ${request.url} HTTP/1.1\r\n${headers.join('\r\n')}\r\n\r\n`);
    bundler.write(head);
    bundler.pipe(socket).pipe(bundler);
  });
  bundler.on('error', () => socket.destroy());
  socket.on('error', () => bundler.destroy());
};

type UpgradeRequest = { url?: string; rawHeaders: string[] };
