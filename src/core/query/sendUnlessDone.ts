import { hashKey } from '@tanstack/react-query';
import { t } from '@/i18n/i18n';
import { ApiFailure } from '../http/ApiFailure';
import { rememberPerson, whenPersonLeaves } from '../session/forgetPerson';
import type { WriteName } from './runWrite';

/** Writes that may have been done although there was no clear response. */
const unsure = new Set<string>();
whenPersonLeaves(() => unsure.clear());

type Settings<Answer> = {
  name: WriteName;
  /** It was sent before the client was started, and its end isn't known. */
  wasSent?: boolean;
  /**
   * A request that changes nothing, such as a check. It may fail without leaving any doubt about
   * the write.
   */
  prepare?: () => Promise<unknown>;
  send: () => Promise<Answer>;
  /** Requests from the service whether the write was done. */
  isDone: () => Promise<boolean>;
};

/**
 * For a write whose result people can't check themselves. When there is no clear response, `isDone`
 * is called while the button is still busy. If the write was done, the result is `{}`. Otherwise
 * the next press calls `isDone` before it sends anything, so the write may be marked as
 * `isRepeatable`.
 */
export async function sendUnlessDone<Answer>(settings: Settings<Answer>): Promise<Answer> {
  const { name, wasSent, prepare, send, isDone } = settings;
  const key = hashKey(name);
  const isStillHere = rememberPerson();

  async function look(): Promise<boolean> {
    const isFound = await isDone();
    if (isFound) unsure.delete(key);
    return isFound;
  }

  if ((wasSent || unsure.has(key)) && (await look())) return {} as Answer;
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
