import { hashKey, type QueryKey } from '@tanstack/react-query';
import { t } from '@/i18n/i18n';
import { ApiFailure, isUnsure } from '../http/ApiFailure';
import { sayFailure } from '../http/sayFailure';
import { followDraft } from '../session/sentDrafts';
import { queryClient } from './queryClient';

/** What is done to what: `['like', commentId]`. */
export type WriteName = readonly (string | number | undefined)[];

export type Write<Answer> = {
  /** A write with this name runs once at a time, wherever it was pressed. */
  name: WriteName;
  send: () => Promise<Answer>;
  /**
   * What has to be read again, `[]` for nothing: keys, or a function that knows. It is read whenever the
   * write may have been done, so that whoever is told to look finds it. Nobody waits for it.
   */
  changes: readonly QueryKey[] | (() => unknown);
  /** A refusal may mean that somebody else was faster: then too it is read again. */
  isReadAfterRefusal?: boolean;
  onSuccess?: (answer: Answer) => unknown;
  /** Says why nothing came of it; an alert unless the caller has a better place. */
  onError?: (failure: Error) => unknown;
  /**
   * Doing it twice harms nobody, so that people may just try again when no answer came. Of a change or
   * a deletion that is always true.
   */
  isRepeatable?: boolean;
  /** Name of the draft that is sent: should it come back, people are told. For what isn't repeatable. */
  draft?: string;
  /** Nobody pressed anything: a failure is reported at most, not said. */
  isQuiet?: boolean;
};

export type Outcome<Answer> =
  | { status: 'taken'; answer: Answer }
  | { status: 'refused'; failure: Error }
  /** The same write was under way: nothing was sent. */
  | { status: 'held' };

/** Finds running writes of one name in the mutation cache. */
export const toWriteFilters = (name: WriteName) => ({
  mutationKey: ['write', ...name],
  exact: true,
});

export const isWriting = (name: WriteName) => queryClient.isMutating(toWriteFilters(name)) > 0;

/** "Try again" would have it done twice. */
function askToLookFirst(failure: Error): void {
  if (!(failure instanceof ApiFailure) || failure.method !== 'POST') return;
  if (failure.isUnanswered) failure.message = t('no_answer_came');
}

function nameWrite(failure: Error, name: WriteName): void {
  if (failure instanceof ApiFailure) failure.write = hashKey(toWriteFilters(name).mutationKey);
}

/**
 * Writes to the service: holds a second press from the very first instant, says the outcome also to
 * those who have left the screen, and has read again what changed. It is over when the service has
 * answered. Refusals reach error reporting through the mutation cache.
 */
export async function runWrite<Answer>(write: Write<Answer>): Promise<Outcome<Answer>> {
  const { name, send, changes, isReadAfterRefusal, isRepeatable, draft, isQuiet, onSuccess } =
    write;
  const { onError = isQuiet ? undefined : sayFailure } = write;
  if (isWriting(name)) return { status: 'held' };
  const cache = queryClient.getMutationCache();
  const mutation = cache.build<Answer, Error, void, unknown>(queryClient, {
    mutationKey: toWriteFilters(name).mutationKey,
    mutationFn: () => (draft === undefined ? send() : followDraft(draft, send())),
  });
  const outcome = await mutation.execute().then(
    (answer) => ({ status: 'taken' as const, answer }),
    (failure: Error) => ({ status: 'refused' as const, failure }),
  );
  // Signing out empties the cache: what became of the write is nobody's business any more.
  const isAwaited = cache.has(mutation);
  if (outcome.status === 'refused') {
    nameWrite(outcome.failure, name);
    if (!isRepeatable) askToLookFirst(outcome.failure);
  }
  // The cached mutation would keep what was typed and picked.
  cache.remove(mutation);
  if (!isAwaited) return outcome;

  const react = async () =>
    outcome.status === 'taken' ? onSuccess?.(outcome.answer) : onError?.(outcome.failure);
  // First, because it may put the answer into what is then read again.
  const reaction = react();
  if (outcome.status === 'taken' || isReadAfterRefusal || isUnsure(outcome.failure)) {
    if (typeof changes === 'function') changes();
    else for (const queryKey of changes) void queryClient.invalidateQueries({ queryKey });
  }
  await reaction;
  return outcome;
}
