import { randomInt, randomUUID } from 'node:crypto';
import { nowText } from './clock.ts';
import { refuse } from './Refusal.ts';
import { type Letter, type World, worldState } from './World.ts';
import { words } from './words.ts';

export const send = (world: World, letter: Omit<Letter, 'at'>) => {
  world.outbox.push({ at: nowText(world), ...letter });
};

const getCodes = worldState(() => new Map<string, string>());

/** Sends a code. An earlier one for the same purpose is no longer valid. */
export function sendCode(world: World, to: string, purpose: string, digits = 6) {
  const code = String(randomInt(10 ** (digits - 1), 10 ** digits));
  getCodes(world).set(`${purpose} ${to}`, code);
  send(world, { to, subject: 'Your verification code', text: `Your code is ${code}.`, code });
}

/** A code works once; a wrong one is refused. */
export function takeCode(world: World, to: string, purpose: string, code: string) {
  const codes = getCodes(world);
  if (codes.get(`${purpose} ${to}`) !== code.trim()) {
    refuse(words('This code is not right.', 'رمز التحقق غير صحيح.'));
  }
  codes.delete(`${purpose} ${to}`);
}

export const makeToken = () => randomUUID();
