import { createReducer, type Draft, type PayloadAction } from '@reduxjs/toolkit';

/** What the slices of all kinds share: the flag that covers the form while an action runs. */
export type RequestTypeSliceState = { fetching: boolean };

type FlagOf<State> = {
  [Name in keyof State]-?: State[Name] extends boolean ? Name : never;
}[keyof State];

/** An asynchronous action, seen from the slice. */
type Steps<Answer> = {
  pending: { type: string };
  rejected: { type: string };
  fulfilled: { type: string } & ((...values: never[]) => { payload: Answer });
};

type Options<State, Answer> = {
  /** Puts what the answer brings into the state; a failure leaves it as it was. */
  keep?: (state: Draft<State>, answer: Answer) => void;
  /** The flag that is up while the action runs, `fetching` unless another is named. */
  flag?: FlagOf<State>;
};

type Follow<State> = <Answer>(action: Steps<Answer>, options?: Options<State, Answer>) => void;

/** The slice of one kind of request: its actions, and what each leaves behind. */
export function createRequestReducer<State extends object>(
  initialState: State,
  define: (follow: Follow<State>) => void,
) {
  return createReducer(initialState, (builder) => {
    function follow<Answer>(
      { pending, fulfilled, rejected }: Steps<Answer>,
      { keep, flag = 'fetching' as FlagOf<State> }: Options<State, Answer> = {},
    ) {
      const raise = (state: Draft<State>, isUp: boolean) => Object.assign(state, { [flag]: isUp });
      builder
        .addCase(pending.type, (state) => {
          raise(state, true);
        })
        .addCase(rejected.type, (state) => {
          raise(state, false);
        })
        .addCase(fulfilled.type, (state, action) => {
          raise(state, false);
          keep?.(state, (action as PayloadAction<Answer>).payload);
        });
    }
    define(follow);
  });
}
