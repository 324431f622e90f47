import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';

type Props = { query: { data: unknown; error: unknown; refetch: () => unknown } };

/** Explains below a field that its options couldn't be loaded. */
export const MissingChoices = ({ query: { data, error, refetch } }: Props) =>
  error && !data ? <LoadFailure isSmall error={error} onRetry={() => void refetch()} /> : null;
