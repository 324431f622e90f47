import type { ReactNode } from 'react';
import { Loader } from '@/components/messages/Loader/Loader';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { usePayrun } from '../usePayrun';
import { RequestsV2DetailsSection } from './RequestsV2DetailsSection';

type Props<Data> = {
  title?: string;
  query: { data: Data | undefined; isFetching: boolean; error: unknown; refetch: () => unknown };
  children: (data: Data) => ReactNode;
};

/**
 * A section whose data come from the payroll service. Until they have loaded, it shows a
 * placeholder or the error.
 */
export function PayrunSection<Data>({ title, query, children }: Props<Data>) {
  const { data, isFetching, error, refetch } = query;
  const { lookup } = usePayrun();
  if (data) return children(data);
  return (
    <RequestsV2DetailsSection title={title}>
      {isFetching || lookup.isFetching ? (
        <Loader />
      ) : (
        // Without an error, the query hasn't run because the id of the pay run is missing: its
        // lookup has failed.
        <LoadFailure
          isSmall
          error={error ?? lookup.error}
          onRetry={error ? refetch : lookup.refetch}
        />
      )}
    </RequestsV2DetailsSection>
  );
}
