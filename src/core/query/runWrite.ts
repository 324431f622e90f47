import { hashKey, type QueryKey } from '@tanstack/react-query';
import { t } from '@/i18n/i18n';
import { ApiFailure, isUnsure } from '../http/ApiFailure';
import { sayFailure } from '../http/sayFailure';
import { followDraft } from '../session/sentDrafts';
import { queryClient } from './queryClient';

/** Names an action and its object: `['like', commentId]`. */
export type WriteName = readonly (string | number | undefined)[];

export type Write<Answer> = {
  /** Only one write with this name runs at a time, wherever it was started. */
  name: WriteName;
  send: () => Promise<Answer>;
  /**
   * The keys of all queries that the write affects (`[]` for none), or a function that reloads
   * them. They are invalidated after a success, and also when it is unknown whether the write was
   * done, so that people can check. The write doesn't wait for the reloads.
   */
  changes: readonly QueryKey[] | (() => unknown);
  /**
   * Invalidates `changes` after every error, because somebody else may have changed the record
   * first.
   */
  isReadAfterRefusal?: boolean;
  onSuccess?: (answer: Answer) => unknown;
  /** Shows the failure. By default in an alert. */
  onError?: (failure: Error) => unknown;
  /**
   * Doing the write twice does no harm. When there is no response, people are then asked to try
   * again instead of checking first. Always true for changes and deletions.
   */
  isRepeatable?: boolean;
  /**
   * Name of the draft that is sent. If it is restored later, people are told that it may have been
   * received. Only for writes that aren't repeatable.
   */
  draft?: string;
  /** The client sends the write on its own initiative, so failures are reported but not shown. */
  isQuiet?: boolean;
};

export type Outcome<Answer> =
  | { status: 'taken'; answer: Answer }
  | { status: 'refused'; failure: Error }
  /** The same write was already running, so nothing was sent. */
  | { status: 'held' };

/** Filters for the running writes with this name in the mutation cache. */
export const toWriteFilters = (name: WriteName) => ({
  mutationKey: ['write', ...name],
  exact: true,
});

export const isWriting = (name: WriteName) => queryClient.isMutating(toWriteFilters(name)) > 0;

/** Asks people to check first, because "try again" could do the write twice. */
function askToLookFirst(failure: Error): void {
  if (!(failure instanceof ApiFailure) || failure.method !== 'POST') return;
  if (failure.isUnanswered) failure.message = t('no_answer_came');
}

function nameWrite(failure: Error, name: WriteName): void {
  if (failure instanceof ApiFailure) failure.write = hashKey(toWriteFilters(name).mutationKey);
}

/**
 * Sends a write to the service. Ignores a second press from the first moment, shows the outcome
 * even if the person has left the screen, and invalidates the changed queries. It ends with the
 * response and doesn't wait for reloads. Failures are reported by the mutation cache.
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
  // Signing out clears the cache. The outcome then no longer concerns anybody.
  const isAwaited = cache.has(mutation);
  if (outcome.status === 'refused') {
    nameWrite(outcome.failure, name);
    if (!isRepeatable) askToLookFirst(outcome.failure);
  }
  // The cached mutation would keep the person's input and files in memory.
  cache.remove(mutation);
  if (!isAwaited) return outcome;

  const react = async () =>
    outcome.status === 'taken' ? onSuccess?.(outcome.answer) : onError?.(outcome.failure);
  // Called before the queries are invalidated, because it may write the response into their data.
  const reaction = react();
  if (outcome.status === 'taken' || isReadAfterRefusal || isUnsure(outcome.failure)) {
    if (typeof changes === 'function') changes();
    else for (const queryKey of changes) void queryClient.invalidateQueries({ queryKey });
  }
  await reaction;
  return outcome;
}
