import { useEffect, useEffectEvent, useRef } from 'react';
import type { ListQuery } from './PagedList';

/**
 * The list asks for its next page only once. If that has failed and the list was reloaded since,
 * for example because the connection has returned, the page is requested again here.
 */
export function useMissedPage(query: ListQuery): void {
  const { error, isFetching, isFetchingNextPage, isFetchNextPageError, hasNextPage } = query;
  const isMissed = useRef(false);
  const load = useEffectEvent(() => void query.fetchNextPage?.());
  const isReloaded = !isFetching && !error;
  useEffect(() => {
    if (isFetchNextPageError) isMissed.current = true;
    else if (isFetchingNextPage) isMissed.current = false;
    else if (isMissed.current && isReloaded) {
      isMissed.current = false;
      if (hasNextPage) load();
    }
  }, [isFetchNextPageError, isFetchingNextPage, isReloaded, hasNextPage]);
}
