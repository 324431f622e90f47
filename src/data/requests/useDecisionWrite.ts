import { useWrite, type WriteReactions, type WriteSettings } from '@/core/query/useWrite';
import type { DecidedName } from './decidedNames';
import { type Decision, type DecisionPlace, getDecision, useDecision } from './decisions';
import { sendDecision } from './sendDecision';

type Settings<Answer, Variables> = Omit<WriteSettings<Answer, Variables>, 'name'> & {
  name: DecidedName;
  /** Where it is pressed. */
  place: DecisionPlace;
  /** Absent: the write changes what is to be decided on. */
  decision?: Decision;
  /** What has become of it, for what isn't a request. */
  find?: () => Promise<Decision | undefined>;
};

/**
 * A decision, or what must not meet one. Each request takes one at a time, wherever it was pressed;
 * after it none more until the place shows the fresh record, for which nobody waits.
 */
export function useDecisionWrite<Variables = void, Answer = unknown>(
  { name, place, decision, find, send, ...settings }: Settings<Answer, Variables>,
  reactions: WriteReactions<Answer, Variables> = {},
) {
  const decided = useDecision(name, place);
  const write = useWrite<Variables, Answer>(
    // Somebody else may have decided meanwhile: what is on screen should say so.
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
