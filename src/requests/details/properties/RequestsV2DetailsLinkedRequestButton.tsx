/*
 * Renders a button that fetches another request by its sequential id and then opens it or hands it
 * to the caller. A press starts a write whose `send` step does the fetch; the success step stores
 * the answer in the query cache before anything is opened. While the write is busy, the button is
 * disabled and a spinner replaces the chevron. A failure is logged and shown as a toast.
 */
import { useQueryClient } from '@tanstack/react-query';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { toastFailure } from '@/components/messages/toastFailure';
import { jLogger } from '@/core/logging/jLogger';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useWrite } from '@/core/query/useWrite';
import { navigateToRequestDetailsScreen } from '@/data/requests/navigateToRequestDetailsScreen';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { fetchRequestDetailsBySequentialId } from '@/data/requests/requestsApi';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Typography } from '@/design-system/Typography/Typography';
import { HIT_SLOP } from '@/design-system/utils/constants';
import { Pressable } from '@/platform/pressable';

type Props = {
  sequentialId: number;
  employeeId: number;
  /** Text of the button. The default is the request's number. */
  text?: string;
  /** Called with the loaded request instead of opening its details. */
  onFound?: (request: RequestDetails) => void;
};

/** Loads another request of the employee and opens it above this one. */
export function RequestsV2DetailsLinkedRequestButton({
  sequentialId,
  employeeId,
  text = `#${sequentialId}`,
  onFound,
}: Props) {
  const navigation = useAppNavigation();
  const queryClient = useQueryClient();
  const { mutate: open, isBusy } = useWrite(
    {
      name: ['open-request', employeeId, sequentialId],
      send: async () => {
        const { data } = await fetchRequestDetailsBySequentialId(employeeId, sequentialId);
        // An answer without an id counts as a failure, so it goes to `onError` and reaches neither
        // the cache nor the navigation.
        if (!data?.id) throw new Error();
        return data;
      },
      changes: [],
    },
    {
      onSuccess: (request) => {
        // Don't navigate if the person has left this screen meanwhile.
        if (!navigation.isFocused()) return;
        // The cache key needs the request's own id, which is known only from the answer, because
        // the button gets just the sequential id. The employee id falls back to the prop if the
        // request names no employee.
        const params = { request_id: request.id, employee_id: request.employee?.id ?? employeeId };
        // Runs before the request is opened, so that a query with the same key finds the loaded
        // data at once.
        queryClient.setQueryData(QueryKeys.requests.details(params), request);
        if (onFound) onFound(request);
        else navigateToRequestDetailsScreen(request, navigation, { push: true });
      },
      onError: (failure) => {
        jLogger.debugError(failure, 'Open linked request failed');
        toastFailure(failure);
      },
    },
  );

  return (
    <Pressable
      role="button"
      aria-busy={isBusy}
      disabled={isBusy}
      hitSlop={HIT_SLOP}
      testID="linked-request-button"
      onPress={() => void open()}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Typography variant="labelMedium" align="right">
        {text}
      </Typography>
      {isBusy ? (
        <ActivityIndicator size={16} />
      ) : (
        <Icon icon={IconEnum.ChevronRight} size={4} flipForRTL />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  pressed: { opacity: 0.5 },
});
