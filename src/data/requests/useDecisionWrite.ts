import { useWrite, type WriteReactions, type WriteSettings } from '@/core/query/useWrite';
import type { DecidedName } from './decidedNames';
import { type Decision, type DecisionPlace, getDecision, useDecision } from './decisions';
import { sendDecision } from './sendDecision';

type Settings<Answer, Variables> = Omit<WriteSettings<Answer, Variables>, 'name'> & {
  name: DecidedName;
  /** The place from which the write is sent. */
  place: DecisionPlace;
  /** Undefined for a write that only changes the data on which approvers decide. */
  decision?: Decision;
  /** Finds out what was decided, for items that are not requests. */
  find?: () => Promise<Decision | undefined>;
};

/**
 * A decision, or a write that must not run at the same time as one. Each request accepts only one
 * at a time, whichever place it is sent from. After a decision, `isBusy` stays true until the place
 * shows the new record.
 */
export function useDecisionWrite<Variables = void, Answer = unknown>(
  { name, place, decision, find, send, ...settings }: Settings<Answer, Variables>,
  reactions: WriteReactions<Answer, Variables> = {},
) {
  const decided = useDecision(name, place);
  const write = useWrite<Variables, Answer>(
    // Somebody else may have decided meanwhile, so the record is reloaded even after a refusal.
    {
      ...settings,
      name: ['decide', name],
      send: (variables) =>
        decision ? sendDecision(() => send(variables), { name, decision, find }) : send(variables),
      isReadAfterRefusal: true,
    },
    reactions,
  );
  const mutate: typeof write.mutate = async (...args) =>
    getDecision(name, place) ? { status: 'held' } : write.mutate(...args);
  return { ...write, mutate, isBusy: write.isBusy || decided !== undefined };
}
