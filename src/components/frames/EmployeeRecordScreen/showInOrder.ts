import type { RecordPartProps } from './RecordPart';

type Query = RecordPartProps['query'] & { isEnabled?: boolean };

/**
 * For parts of a screen below each other: each counts as loading until those above it are loaded.
 * Otherwise a part that loads late would push down the row that somebody is about to press. A part
 * whose query is disabled doesn't wait.
 */
export const showInOrder = <Queries extends readonly Query[]>(queries: Queries) =>
  queries.map(({ isLoading, isEnabled = true, isLoadingError, error, refetch }, index) => ({
    isLoading: isLoading || (isEnabled && queries.slice(0, index).some((above) => above.isLoading)),
    isLoadingError,
    error,
    refetch,
  })) as { [Place in keyof Queries]: RecordPartProps['query'] };
