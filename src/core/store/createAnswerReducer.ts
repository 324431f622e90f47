import type { UnknownAction } from '@reduxjs/toolkit';

/**
 * The path of a field's value in the response, such as `data.cities`, or a function that computes
 * it.
 */
type Source = string | ((answer: never, field: never, argument: never) => unknown);

/** How an async thunk changes its slice. */
type Effect<Field extends string> = {
  /** Fields that are set from the response. An error leaves them unchanged. */
  keep?: { [Name in Field]?: Source };
  /** The flag that is true while the thunk runs: `fetching` by default, `null` for none. */
  flag?: Field | null;
};

const PHASE = /^(.+)\/(pending|fulfilled|rejected)$/;

const readPath = (answer: unknown, path: string): unknown =>
  path
    .split('.')
    .reduce<unknown>((part, name) => (part as Record<string, unknown> | null)?.[name], answer);

/**
 * A reducer that stores responses: its initial state, and the effect of each thunk by its type. The
 * type is a text, so that the store doesn't import the requests. If the response lacks a value, its
 * field is reset to the initial state.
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
