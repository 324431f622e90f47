import { isAsyncThunkAction, isPending, type Middleware } from '@reduxjs/toolkit';

/**
 * When an async thunk was dispatched several times, only the result of the latest run reaches the
 * reducers, whatever the order of the responses. Results of runs from before a sign-out are dropped
 * too. The caller that dispatched the thunk always gets its result.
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
