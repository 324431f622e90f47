import type { UnknownAction } from '@reduxjs/toolkit';

/** Where in the answer a field's value lies, as in `data.cities`, or what makes it of the answer. */
type Source = string | ((answer: never, field: never, argument: never) => unknown);

/** What an async thunk does to its slice. */
type Effect<Field extends string> = {
  /** Fields that take a part of the answer. A failure leaves them as they were. */
  keep?: { [Name in Field]?: Source };
  /** The flag that is up while the action runs: `fetching` unless another is named, or none. */
  flag?: Field | null;
};

const PHASE = /^(.+)\/(pending|fulfilled|rejected)$/;

const readPath = (answer: unknown, path: string): unknown =>
  path
    .split('.')
    .reduce<unknown>((part, name) => (part as Record<string, unknown> | null)?.[name], answer);

/**
 * A slice that keeps answers: its first state, and what the actions of each type do to it. The
 * type's text stands for the action, so that the store loads no calls. A part that an answer lacks
 * puts its field back to the first state.
 */
export function createAnswerReducer<State extends object>(
  firstState: State,
  effects: { [type: string]: Effect<keyof State & string> } = {},
) {
  return (state: State = firstState, action: UnknownAction): State => {
    const [, type = '', phase] = PHASE.exec(action.type) ?? [];
    const effect = effects[type];
    if (!effect) return state;
    const { flag = 'fetching', keep = {} } = effect;
    const next = { ...state } as Record<string, unknown>;
    if (flag !== null) next[flag] = phase === 'pending';
    if (phase === 'fulfilled') {
      const { payload, meta } = action as { payload?: unknown; meta?: { arg?: unknown } };
      for (const [field, source] of Object.entries<Source | undefined>(keep)) {
        const value =
          typeof source === 'function'
            ? source(payload as never, next[field] as never, meta?.arg as never)
            : readPath(payload, source ?? '');
        next[field] = value ?? firstState[field as keyof State];
      }
    }
    return next as State;
  };
}
