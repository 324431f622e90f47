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

/** A part of the details that payroll knows. */
export function PayrunSection<Data>({ title, query, children }: Props<Data>) {
  const { data, isFetching, error, refetch } = query;
  const { lookup } = usePayrun();
  if (data) return children(data);
  return (
    <RequestsV2DetailsSection title={title}>
      {isFetching || lookup.isFetching ? (
        <Loader />
      ) : (
        // Without an error of its own nothing was asked: the number of the run is missing.
        <LoadFailure
          isSmall
          error={error ?? lookup.error}
          onRetry={error ? refetch : lookup.refetch}
        />
      )}
    </RequestsV2DetailsSection>
  );
}
