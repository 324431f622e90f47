import { createReducer, type Draft } from '@reduxjs/toolkit';

/** What the slices of all kinds share: the flag that covers the form while an action runs. */
export type RequestTypeSliceState = { fetching: boolean };

type FlagOf<State> = {
  [Name in keyof State]-?: State[Name] extends boolean ? Name : never;
}[keyof State];

type Fulfilled<Answer, Argument> = { payload: Answer; meta: { arg: Argument } };

/** An asynchronous action, seen from the slice. */
type Steps<Answer, Argument> = {
  pending: { type: string };
  rejected: { type: string };
  fulfilled: { type: string } & ((...values: never[]) => Fulfilled<Answer, Argument>);
};

type Options<State, Answer, Argument> = {
  /** Puts what the answer brings into the state; a failure leaves it as it was. */
  keep?: (state: Draft<State>, answer: Answer, argument: Argument) => void;
  /** The flag that is up while the action runs: `fetching` unless another is named, or none. */
  flag?: FlagOf<State> | null;
};

type Follow<State> = <Answer, Argument>(
  action: Steps<Answer, Argument>,
  options?: Options<State, Answer, Argument>,
) => void;

/** The slice of one kind of request: its actions, and what each leaves behind. */
export function createRequestReducer<State extends object>(
  initialState: State,
  define: (follow: Follow<State>) => void,
) {
  return createReducer(initialState, (builder) => {
    function follow<Answer, Argument>(
      { pending, fulfilled, rejected }: Steps<Answer, Argument>,
      { keep, flag = 'fetching' as FlagOf<State> }: Options<State, Answer, Argument> = {},
    ) {
      const raise = (state: Draft<State>, isUp: boolean) => {
        if (flag !== null) Object.assign(state, { [flag]: isUp });
      };
      builder
        .addCase(pending.type, (state) => {
          raise(state, true);
        })
        .addCase(rejected.type, (state) => {
          raise(state, false);
        })
        .addCase(fulfilled.type, (state, action) => {
          raise(state, false);
          const { payload, meta } = action as unknown as Fulfilled<Answer, Argument>;
          keep?.(state, payload, meta.arg);
        });
    }
    define(follow);
  });
}
