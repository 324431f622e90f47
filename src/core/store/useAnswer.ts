import { withoutNulls } from '@/utils/collections';
import { ALWAYS_STALE } from '../query/freshness';
import { QueryKeys } from '../query/QueryKeys';
import { useQuery } from '../query/useQuery';
import type { AppDispatch, AppState } from './AppState';
import { useAppDispatch } from './useAppDispatch';

/** As `createAppThunk` makes them. */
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
 * What a loading action of the store answers to this argument, and to no other: slices are shared
 * and keep whatever came last. Without an argument nothing is asked.
 */
export function useAnswer<Answer, Argument>(
  action: Action<Answer, Argument>,
  argument: Argument | undefined,
) {
  const dispatch = useAppDispatch();
  return useQuery({
    queryKey: QueryKeys.actions.answer(action.typePrefix, argument),
    queryFn: async () => withoutNulls(await dispatch(action(argument as Argument)).unwrap()),
    enabled: argument !== undefined,
    // The cached answer is shown at once, and refetched.
    staleTime: ALWAYS_STALE,
    // The action has said what went wrong; a retry would say it again.
    retry: false,
  });
}
