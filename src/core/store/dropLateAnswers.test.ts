/*
 * Runs the middleware in a real store with a small reducer, and settles the requests by hand to
 * get each order of responses.
 */
import { configureStore, createAsyncThunk, createReducer } from '@reduxjs/toolkit';
import { expect, test } from 'vitest';
import { dropLateAnswers } from './dropLateAnswers';

/**
 * The argument is the promise of the response itself, so a test decides when each run ends.
 */
const load = createAsyncThunk('x/load', (answer: Promise<string>) => answer);
const signOut = createAsyncThunk('x/signOut', async () => undefined);

const makeStore = () =>
  configureStore({
    reducer: createReducer({ shown: '', fetching: false }, (builder) =>
      builder
        .addCase(load.pending, (state) => {
          state.fetching = true;
        })
        .addCase(load.fulfilled, (_, { payload }) => ({ shown: payload, fetching: false }))
        .addCase(signOut.fulfilled, () => ({ shown: '', fetching: false })),
    ),
    // The promises end up in the actions as `meta.arg` and aren't serializable, so that check is
    // off.
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ serializableCheck: false }).concat(
        dropLateAnswers(signOut.fulfilled.match),
      ),
  });

test('a late response to an earlier request does not replace that to a later one', async () => {
  const store = makeStore();
  const first = Promise.withResolvers<string>();
  const second = Promise.withResolvers<string>();
  const runs = [store.dispatch(load(first.promise)), store.dispatch(load(second.promise))];
  second.resolve('second');
  await runs[1];
  first.resolve('first');
  // The caller still gets its own result; only the reducer doesn't see it.
  expect((await runs[0])?.payload).toBe('first');
  expect(store.getState()).toEqual({ shown: 'second', fetching: false });
});

test('a response that arrives after the sign-out is not stored', async () => {
  const store = makeStore();
  const answer = Promise.withResolvers<string>();
  const run = store.dispatch(load(answer.promise));
  // The completed sign-out forgets all runs, so the pending `load` no longer counts as the latest.
  await store.dispatch(signOut());
  answer.resolve('theirs');
  await run;
  expect(store.getState().shown).toBe('');
});
