import { isAsyncThunkAction, isPending, type Middleware } from '@reduxjs/toolkit';

/**
 * Settles the races between runs of one async thunk: only the latest reaches the slices, whatever
 * the order in which the answers arrive, and none does that was dispatched by a person who has
 * signed out since. Whoever dispatched the thunk gets its outcome all the same.
 */
export const dropLateAnswers =
  (isSignOut: (action: unknown) => boolean): Middleware =>
  () => {
    const latest = new Map<string, string>();
    return (next) => (action) => {
      if (!isAsyncThunkAction(action)) return next(action);
      const { requestId } = action.meta;
      const name = action.type.slice(0, action.type.lastIndexOf('/'));
      if (isPending(action)) latest.set(name, requestId);
      else if (latest.get(name) !== requestId) return action;
      else latest.delete(name);
      if (isSignOut(action)) latest.clear();
      return next(action);
    };
  };
