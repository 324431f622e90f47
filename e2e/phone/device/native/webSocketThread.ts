import { parentPort, workerData } from 'node:worker_threads';
import { WebSocket } from 'ws';

/** One connection, in a thread of its own: its library needs what the phone's engine lacks. */
export type SocketPlan = {
  address: string;
  protocols: string[];
  headers: Record<string, string>;
};

/** By the names under which React Native hears of them. */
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

/** Without a text it is over. */
parentPort?.on('message', (text?: string) =>
  text === undefined ? socket.close() : socket.send(text),
);
