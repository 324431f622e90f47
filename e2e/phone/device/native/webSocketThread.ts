import { parentPort, workerData } from 'node:worker_threads';
import { WebSocket } from 'ws';

/**
 * Settings of a connection. It runs in a thread of its own, because its library needs globals that
 * the phone's engine lacks.
 */
export type SocketPlan = {
  address: string;
  protocols: string[];
  headers: Record<string, string>;
};

/** Events of a connection, under React Native's names. */
export type SocketEvent =
  | { name: 'websocketOpen'; protocol: string }
  | { name: 'websocketMessage'; type: 'text'; data: string }
  | { name: 'websocketClosed'; code: number; reason: string }
  | { name: 'websocketFailed'; message: string };

const { address, protocols, headers }: SocketPlan = workerData;
const tell = (event: SocketEvent) => parentPort?.postMessage(event);

const socket = new WebSocket(address, protocols, { headers });
socket.on('open', () => tell({ name: 'websocketOpen', protocol: socket.protocol }));
socket.on('message', (data) =>
  tell({ name: 'websocketMessage', type: 'text', data: String(data) }),
);
socket.on('error', ({ message }) => tell({ name: 'websocketFailed', message }));
socket.on('close', (code, reason) => {
  tell({ name: 'websocketClosed', code, reason: String(reason) });
  parentPort?.close();
});

/** A message without a text closes the connection. */
parentPort?.on('message', (text?: string) =>
  text === undefined ? socket.close() : socket.send(text),
);
