import { type AsyncThunkPayloadCreator, createAsyncThunk } from '@reduxjs/toolkit';
import type { AppDispatch, AppState } from './AppState';

type Config = {
  state: AppState;
  dispatch: AppDispatch;
  serializedErrorType: Error;
  /** Together with a payload: the status that all failures have in common. */
  rejectedMeta: { status?: number };
};

/**
 * The error text that the toolkit uses when a thunk was rejected with a payload. It must not be
 * shown.
 */
const NO_FAILURE = 'Rejected';

function toError(failure: unknown): Error {
  if (failure instanceof Error) return failure;
  return new Error(failure === NO_FAILURE ? '' : String(failure ?? ''));
}

/**
 * Creates an async thunk. An error thrown by `run` becomes the rejected action's `error` unchanged,
 * and `unwrap()` throws it. For a request, that is its `ApiFailure`.
 */
export function createAppThunk<Returned, Argument = void>(
  type: string,
  run: AsyncThunkPayloadCreator<Returned, Argument, Config>,
) {
  return createAsyncThunk<Returned, Argument, Config>(type, run, { serializeError: toError });
}
