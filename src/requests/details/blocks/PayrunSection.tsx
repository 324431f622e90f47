import type { ReactNode } from 'react';
import { Loader } from '@/components/messages/Loader/Loader';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { RequestsV2DetailsSection } from './RequestsV2DetailsSection';

export type PayrunAnswer<Data> = {
  data: Data | undefined;
  isFetching: boolean;
  error: unknown;
  refetch: () => unknown;
};

type Props<Data> = {
  title?: string;
  query: PayrunAnswer<Data>;
  /** Finds the pay run, without which the query can't run. */
  lookup: PayrunAnswer<unknown>;
  children: (data: Data) => ReactNode;
};

/**
 * A section whose data come from the payroll service. Until they have loaded, it shows a
 * placeholder or the error. The view passes its own queries: one that is used here as well would be
 * sent again, after an error, whenever the section appears.
 */
export function PayrunSection<Data>({ title, query, lookup, children }: Props<Data>) {
  const { data, isFetching, error, refetch } = query;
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
