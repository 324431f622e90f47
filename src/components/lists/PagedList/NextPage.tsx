import type { ReactElement } from 'react';
import { View } from 'react-native';
import { LoadFailure } from '../../messages/LoadFailure/LoadFailure';
import type { ListQuery } from './PagedList';

type Props = { query: ListQuery; placeholder: ReactElement; gap: number };

/**
 * Shown below the rows: a placeholder for the next page, or the error when it couldn't be loaded.
 */
export function NextPage({ query, placeholder, gap }: Props) {
  const hasFailed = query.isFetchNextPageError && !query.isFetchingNextPage;
  // The placeholder is mounted from the start, because mounting it for each page would interrupt
  // scrolling.
  if (!hasFailed) {
    return query.hasNextPage ? <View style={{ marginTop: gap }}>{placeholder}</View> : null;
  }
  return <LoadFailure isSmall error={query.error} onRetry={() => void query.fetchNextPage?.()} />;
}
