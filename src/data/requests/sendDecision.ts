import { ApiFailure } from '@/core/http/ApiFailure';
import { rememberPerson } from '@/core/session/forgetPerson';
import type { DecidedName } from './decidedNames';
import { type Decision, keepDecision, restDecided } from './decisions';
import { findDecision } from './findDecision';

type Settings = {
  name: DecidedName;
  decision: Decision;
  /** What has become of it; nothing while it waits. */
  find?: () => Promise<Decision | undefined>;
};

/**
 * Sends a decision. However that ends, its place rests: what is loaded anew would bring the next one
 * under a finger that may press again. Where no answer tells whether it was done, the record does.
 */
export async function sendDecision<Answer>(
  send: () => Promise<Answer>,
  { name, decision, find = () => findDecision(name) }: Settings,
): Promise<Answer> {
  const isStillHere = rememberPerson();
  try {
    const answer = await send();
    if (isStillHere()) keepDecision(name, decision);
    return answer;
  } catch (failure) {
    const isSent = failure instanceof ApiFailure && !failure.isUnsent && failure.status !== 401;
    if (!isSent || !isStillHere()) throw failure;
    const found = await find().catch(() => null);
    if (!isStillHere()) throw failure;
    if (found) keepDecision(name, found);
    else restDecided(name);
    if (!failure.isUnsure) throw failure;
    // The record shows that it was done: the same as an empty answer.
    if (found === decision) return {} as Answer;
    failure.isUndone = found === undefined;
    throw failure;
  }
}
