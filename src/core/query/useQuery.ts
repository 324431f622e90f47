import { useQuery as useTanstackQuery } from '@tanstack/react-query';
import { useOutdatedReload } from './useOutdatedReload';

function useVisitedQuery(...parameters: Parameters<typeof useTanstackQuery>) {
  const query = useTanstackQuery(...parameters);
  useOutdatedReload(parameters[0].queryKey);
  return query;
}

/** The library's `useQuery`, which also refetches outdated data at each visit. */
export const useQuery = useVisitedQuery as typeof useTanstackQuery;
