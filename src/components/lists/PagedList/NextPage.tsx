import type { ReactElement } from 'react';
import { View } from 'react-native';
import { LoadFailure } from '../../messages/LoadFailure/LoadFailure';
import type { ListQuery } from './PagedList';

type Props = { query: ListQuery; placeholder: ReactElement; gap: number };

/** Below the rows: the page that is on its way, or why it did not come. */
export function NextPage({ query, placeholder, gap }: Props) {
  const hasFailed = query.isFetchNextPageError && !query.isFetchingNextPage;
  // Mounted from the start: mounting it for each page would hold up the scrolling.
  if (!hasFailed) {
    return query.hasNextPage ? <View style={{ marginTop: gap }}>{placeholder}</View> : null;
  }
  return <LoadFailure isSmall error={query.error} onRetry={() => void query.fetchNextPage?.()} />;
}
