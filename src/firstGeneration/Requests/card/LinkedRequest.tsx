/*
 * Looks up another request by its sequential number and employee, and opens it once the button
 * reports it as found.
 */
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsLinkedRequestButton } from '@/requests/details/properties/RequestsV2DetailsLinkedRequestButton';

type Props = { sequentialId: number; employeeId: number };

/** A button that opens another request of the employee in this generation's details screen. */
export function LinkedRequest({ sequentialId, employeeId }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // `push` adds a new screen even though a details screen may already be open, so that going back
  // leads to the request the viewer came from.
  return (
    <RequestsV2DetailsLinkedRequestButton
      sequentialId={sequentialId}
      employeeId={employeeId}
      text={t('label.go_to_request')}
      onFound={(request) => navigation.push('RequestDetailScreen', { request_detail: request })}
    />
  );
}
