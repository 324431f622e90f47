import { hashKey, useIsMutating } from '@tanstack/react-query';
import { useState } from 'react';
import { isWriting, type Outcome, runWrite, toWriteFilters, type Write } from './runWrite';

export type WriteReactions<Answer = unknown, Variables = unknown> = {
  onSuccess?: (answer: Answer, variables: Variables) => unknown;
  /** Shows the failure. */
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
 * `runWrite` for components. `mutate` returns the outcome. `onSuccess` and `onError` are also
 * called when the person has left the screen, so they must check that before they navigate.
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
    /** The write is running, no matter where it was started. */
    isBusy,
    /**
     * The write is running and was started by this component. A reused row of a list may show
     * another record by now.
     */
    isPending: isBusy && pending === id,
  };
}
