import type { ReactNode } from 'react';
import { Loader } from '@/components/messages/Loader/Loader';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { RequestsV2DetailsSection } from './RequestsV2DetailsSection';

type Props<Data> = {
  title?: string;
  query: { data: Data | undefined; isFetching: boolean; error: unknown; refetch: () => unknown };
  children: (data: Data) => ReactNode;
};

/** A part of the details that is loaded by itself; nothing when there is none. */
export function LoadedSection<Data>({ title, query, children }: Props<Data>) {
  const { data, isFetching, error, refetch } = query;
  if (data) return children(data);
  if (!isFetching && !error) return null;
  return (
    <RequestsV2DetailsSection title={title}>
      {isFetching ? <Loader /> : <LoadFailure isSmall error={error} onRetry={refetch} />}
    </RequestsV2DetailsSection>
  );
}
