import type { RecordPartProps } from './RecordPart';

type Query = RecordPartProps['query'] & { isEnabled?: boolean };

/**
 * For parts that stand below each other: each waits for those above it, so that a late answer pushes
 * nothing away from under a finger. A part that isn't asked for waits for none.
 */
export const showInOrder = <Queries extends readonly Query[]>(queries: Queries) =>
  queries.map(({ isLoading, isEnabled = true, isLoadingError, error, refetch }, index) => ({
    isLoading: isLoading || (isEnabled && queries.slice(0, index).some((above) => above.isLoading)),
    isLoadingError,
    error,
    refetch,
  })) as { [Place in keyof Queries]: RecordPartProps['query'] };
