import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';

type Props = { query: { data: unknown; error: unknown; refetch: () => unknown } };

/** Says below a field why it has nothing to choose from. */
export const MissingChoices = ({ query: { data, error, refetch } }: Props) =>
  error && !data ? <LoadFailure isSmall error={error} onRetry={() => void refetch()} /> : null;
