import { isAsyncThunkAction, isPending, type Middleware } from '@reduxjs/toolkit';

/**
 * An answer that arrives after its person has signed out reaches no slice: it would fill the
 * store again, for whoever signs in next.
 */
export const dropLateAnswers =
  (isSignOut: (action: unknown) => boolean): Middleware =>
  () => {
    const running = new Set<string>();
    return (next) => (action) => {
      if (!isAsyncThunkAction(action)) return next(action);
      const { requestId } = action.meta;
      if (isPending(action)) running.add(requestId);
      else if (!running.delete(requestId)) return action;
      if (isSignOut(action)) running.clear();
      return next(action);
    };
  };
