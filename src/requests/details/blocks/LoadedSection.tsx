import type { ReactNode } from 'react';
import { Loader } from '@/components/messages/Loader/Loader';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { useOpenRequest } from '../OpenRequestContext';
import { RequestsV2DetailsSection } from './RequestsV2DetailsSection';

type Props<Data> = {
  title?: string;
  query: { data: Data | undefined; isFetching: boolean; error: unknown; refetch: () => unknown };
  children: (data: Data) => ReactNode;
};

/** A part of the details that is loaded by itself. */
export function LoadedSection<Data>({ title, query, children }: Props<Data>) {
  const { data, isFetching, error, refetch } = query;
  const request = useOpenRequest();
  if (data) return children(data);
  return (
    <RequestsV2DetailsSection title={title}>
      {isFetching ? (
        <Loader />
      ) : (
        // Without an error the query was never enabled: the request lacked the id, so that is
        // reloaded.
        <LoadFailure isSmall error={error} onRetry={error ? refetch : request.refetch} />
      )}
    </RequestsV2DetailsSection>
  );
}
