import { randomInt, randomUUID } from 'node:crypto';
import { nowText } from './clock.ts';
import { type Letter, type World, worldState } from './World.ts';

export const send = (world: World, letter: Omit<Letter, 'at'>) => {
  world.outbox.push({ at: nowText(world), ...letter });
};

const getCodes = worldState(() => new Map<string, string>());

/** Sends a code; an earlier one for the same purpose ends. */
export function sendCode(world: World, to: string, purpose: string, digits = 6) {
  const code = String(randomInt(10 ** (digits - 1), 10 ** digits));
  getCodes(world).set(`${purpose} ${to}`, code);
  send(world, { to, subject: 'Your verification code', text: `Your code is ${code}.`, code });
}

/** A code works once. */
export function takeCode(world: World, to: string, purpose: string, code: string): boolean {
  const codes = getCodes(world);
  const isRight = codes.get(`${purpose} ${to}`) === code.trim();
  if (isRight) codes.delete(`${purpose} ${to}`);
  return isRight;
}

export const makeToken = () => randomUUID();
