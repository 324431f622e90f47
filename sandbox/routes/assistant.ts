import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { Hono } from 'hono';
import { type WebSocket, WebSocketServer } from 'ws';
import { z } from 'zod';
import { readBody } from '../service/input.ts';
import { respond } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { requireSession } from '../service/session.ts';
import { answerQuestion } from '../world/assistant.ts';
import type { Person } from '../world/people.ts';
import { findViewer } from '../world/sessions.ts';
import type { World } from '../world/World.ts';

const feedback = z.object({
  message_id: z.number(),
  feedback_signal: z.enum(['like', 'dislike']),
});

export const assistantRoutes = new Hono<ServiceEnv>()
  .use(requireSession)
  .post('/api/v1/submit_response_feedback', (c) => {
    readBody(c, feedback);
    return respond(c, { status: 'Successfully Submitted' });
  });

const question = z.strictObject({
  user_input: z.string().min(1).max(400),
  lang: z.enum(['en', 'ar']),
  source: z.literal('kelvo_mobile'),
});

const THINKING = 700;

function talk(socket: WebSocket, world: World, person: Person) {
  socket.on('message', (data) => {
    const { success, data: asked } = question.safeParse(JSON.parse(String(data)));
    if (!success) return socket.close(1008, 'This is no question');
    answerQuestion(world, person, asked.user_input, asked.lang).forEach((frame, index) => {
      setTimeout(() => socket.send(JSON.stringify(frame)), THINKING * (index + 1));
    });
  });
}

/**
 * A browser can't send headers with a websocket, so the client puts its credentials into the
 * protocol's name.
 */
function readCredentials(request: IncomingMessage) {
  const name = request.headers['sec-websocket-protocol'] ?? '';
  try {
    return JSON.parse(Buffer.from(name, 'base64url').toString());
  } catch {
    return {};
  }
}

/** Accepts connections to the assistant. Returns false for connections to any other address. */
export function openTalks(findWorld: (host: string) => World | undefined) {
  const server = new WebSocketServer({ noServer: true });
  return (request: IncomingMessage, socket: Duplex, head: Buffer): boolean => {
    if (!request.url?.endsWith('/assistant/api/v1/ask/ws')) return false;
    const world = findWorld(request.headers.host ?? '');
    const person = world && findViewer(world, readCredentials(request).access_token ?? '');
    if (person) server.handleUpgrade(request, socket, head, (open) => talk(open, world, person));
    else socket.end('HTTP/1.1 401 Unauthorized\r\n\r\n');
    return true;
  };
}
