import { hashKey } from '@tanstack/react-query';
import { t } from '@/i18n/i18n';
import { ApiFailure } from '../http/ApiFailure';
import { rememberPerson, whenPersonLeaves } from '../session/forgetPerson';
import type { WriteName } from './runWrite';

/** Writes that may have been done although the service hasn't said so. */
const unsure = new Set<string>();
whenPersonLeaves(() => unsure.clear());

type Settings<Answer> = {
  name: WriteName;
  /** A call that changes nothing, such as a check: nobody has to find out what became of it. */
  prepare?: () => Promise<unknown>;
  send: () => Promise<Answer>;
  /** Asks the service whether the write was done. */
  isDone: () => Promise<boolean>;
};

/**
 * For a write that people can't look up themselves. When no answer tells whether it was done, `isDone`
 * tells, while the button is still busy: what was done ends like an empty answer. Otherwise the next
 * press asks `isDone` before it sends anything, so that the write may be called `isRepeatable`.
 */
export async function sendUnlessDone<Answer>(settings: Settings<Answer>): Promise<Answer> {
  const { name, prepare, send, isDone } = settings;
  const key = hashKey(name);
  const isStillHere = rememberPerson();

  async function look(): Promise<boolean> {
    const isFound = await isDone();
    if (isFound) unsure.delete(key);
    return isFound;
  }

  if (unsure.has(key) && (await look())) return {} as Answer;
  await prepare?.();
  try {
    const answer = await send();
    unsure.delete(key);
    return answer;
  } catch (failure) {
    if (!(failure instanceof ApiFailure && failure.isUnsure && isStillHere())) throw failure;
    unsure.add(key);
    const isFound = await look().catch(() => undefined);
    if (isFound) return {} as Answer;
    if (isFound === false) failure.isUndone = true;
    else if (failure.isUnanswered) failure.message = t('no_answer_came_try_again');
    throw failure;
  }
}
