import { withoutNulls } from '@/utils/collections';
import { ALWAYS_STALE } from '../query/freshness';
import { QueryKeys } from '../query/QueryKeys';
import { useQuery } from '../query/useQuery';
import type { AppDispatch, AppState } from './AppState';
import { useAppDispatch } from './useAppDispatch';

/** A thunk of `createAppThunk`. */
type Action<Answer, Argument> = {
  typePrefix: string;
  (
    argument: Argument,
  ): (
    dispatch: AppDispatch,
    getState: () => AppState,
    extra: undefined,
  ) => { unwrap: () => Promise<Answer> };
};

/**
 * The result of a store action for exactly this argument. The slice can't be used for that, because
 * it contains the latest result for any argument. Without an argument nothing is loaded. While
 * `isNeeded` is false, nothing is loaded either, but an earlier result stays.
 */
export function useAnswer<Answer, Argument>(
  action: Action<Answer, Argument>,
  argument: Argument | undefined,
  isNeeded = true,
) {
  const dispatch = useAppDispatch();
  return useQuery({
    queryKey: QueryKeys.actions.answer(action.typePrefix, argument),
    queryFn: async () => withoutNulls(await dispatch(action(argument as Argument)).unwrap()),
    enabled: isNeeded && argument !== undefined,
    // Cached data is shown at once and refetched.
    staleTime: ALWAYS_STALE,
    // The action shows its own error, and a retry would show it again.
    retry: false,
  });
}
