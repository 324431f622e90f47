import { type AsyncThunkPayloadCreator, createAsyncThunk } from '@reduxjs/toolkit';
import type { AppDispatch, AppState } from './AppState';

type Config = { state: AppState; dispatch: AppDispatch; serializedErrorType: Error };

const toError = (failure: unknown) =>
  failure instanceof Error ? failure : new Error(String(failure ?? ''));

/**
 * An asynchronous action of the store. What `run` throws arrives unchanged as the rejected
 * action's `error`, and is what `unwrap()` throws: for a request that is its `ApiFailure`.
 */
export function createAppThunk<Returned, Argument = void>(
  type: string,
  run: AsyncThunkPayloadCreator<Returned, Argument, Config>,
) {
  return createAsyncThunk<Returned, Argument, Config>(type, run, { serializeError: toError });
}
