import { type AsyncThunkPayloadCreator, createAsyncThunk } from '@reduxjs/toolkit';
import type { AppDispatch, AppState } from './AppState';

type Config = {
  state: AppState;
  dispatch: AppDispatch;
  serializedErrorType: Error;
  /** Beside a payload: the status in which all refusals agree. */
  rejectedMeta: { status?: number };
};

/** What the toolkit hands over when an action was rejected with a payload: no text for people. */
const NO_FAILURE = 'Rejected';

function toError(failure: unknown): Error {
  if (failure instanceof Error) return failure;
  return new Error(failure === NO_FAILURE ? '' : String(failure ?? ''));
}

/**
 * An async thunk. What `run` throws arrives unchanged as the rejected action's `error`, and is what
 * `unwrap()` throws: for a request that is its `ApiFailure`.
 */
export function createAppThunk<Returned, Argument = void>(
  type: string,
  run: AsyncThunkPayloadCreator<Returned, Argument, Config>,
) {
  return createAsyncThunk<Returned, Argument, Config>(type, run, { serializeError: toError });
}
