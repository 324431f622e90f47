import { ApiFailure } from '@/core/http/ApiFailure';
import { rememberPerson } from '@/core/session/forgetPerson';
import type { DecidedName } from './decidedNames';
import { type Decision, keepDecision, restDecided, useSentDecisions } from './decisions';
import { findDecision } from './findDecision';

type Settings = {
  name: DecidedName;
  decision: Decision;
  /** Finds out what was decided; undefined while the item still waits. */
  find?: () => Promise<Decision | undefined>;
};

/**
 * Sends a decision. After each attempt, lists keep the row in its place for a moment: otherwise the
 * reloaded list would move the next request under a finger that may press again. When no response
 * tells whether the decision was made, the record is loaded to find out.
 */
export async function sendDecision<Answer>(
  send: () => Promise<Answer>,
  { name, decision, find = () => findDecision(name) }: Settings,
): Promise<Answer> {
  const isStillHere = rememberPerson();
  useSentDecisions.setState({ [name]: decision });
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
    // The record shows that the decision was made, so this counts as an empty response.
    if (found === decision) return {} as Answer;
    failure.isUndone = found === undefined;
    throw failure;
  } finally {
    useSentDecisions.setState({ [name]: undefined });
  }
}
