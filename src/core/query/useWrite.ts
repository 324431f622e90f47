import { hashKey, useIsMutating } from '@tanstack/react-query';
import { useState } from 'react';
import { isWriting, type Outcome, runWrite, toWriteFilters, type Write } from './runWrite';

export type WriteReactions<Answer = unknown, Variables = unknown> = {
  onSuccess?: (answer: Answer, variables: Variables) => unknown;
  /** Says why nothing came of it. */
  onError?: (failure: Error) => unknown;
  draft?: string;
};

export type WriteSettings<Answer, Variables> = Omit<
  Write<Answer>,
  'send' | 'draft' | 'onSuccess' | 'onError'
> & {
  send: (variables: Variables) => Promise<Answer>;
};

/**
 * `runWrite` for a component. `mutate` answers how it ended. What the reactions do to a screen they
 * must leave alone when the person has gone elsewhere: they run all the same.
 */
export function useWrite<Variables = void, Answer = unknown>(
  { send, ...write }: WriteSettings<Answer, Variables>,
  reactions: WriteReactions<Answer, Variables> = {},
) {
  const isBusy = useIsMutating(toWriteFilters(write.name)) > 0;
  const [pending, setPending] = useState<string>();
  const id = hashKey(write.name);

  async function mutate(
    variables: Variables,
    more: WriteReactions<Answer, Variables> = {},
  ): Promise<Outcome<Answer>> {
    if (isWriting(write.name)) return { status: 'held' };
    setPending(id);
    const outcome = await runWrite({
      ...write,
      draft: reactions.draft,
      send: () => send(variables),
      onSuccess: async (answer) => {
        await reactions.onSuccess?.(answer, variables);
        await more.onSuccess?.(answer, variables);
      },
      onError: more.onError ?? reactions.onError,
    });
    setPending(undefined);
    return outcome;
  }

  return {
    mutate,
    /** The write runs, from wherever it was pressed. */
    isBusy,
    /** It was pressed here. A row of a list may be another record's by now. */
    isPending: isBusy && pending === id,
  };
}
