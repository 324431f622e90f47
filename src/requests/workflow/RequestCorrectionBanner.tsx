/*
 * Draws a warning with the reason of the last correction, or nothing if the request has another
 * status or no corrections.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { WarningBanner } from '@/components/messages/WarningBanner/WarningBanner';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { getRequestUses } from '@/data/requests/rights/getRequestUses';
import { useTranslation } from '@/i18n/useTranslation';

type Props = { request: RequestDetails; style?: StyleProp<ViewStyle> };

/** Shows the reason for which a request was returned for correction, while it waits for that. */
export function RequestCorrectionBanner({ request, style }: Props) {
  const { t } = useTranslation();
  const isReturned = request.status === 'pending_for_correction';
  // Takes the last entry, which relies on a list with the oldest first.
  const newest = isReturned ? request.request_corrections?.at(-1) : undefined;
  if (!newest) return null;
  // False if it doesn't apply; the filter below drops it, so no stray line break remains.
  const advice = getRequestUses(request).mustFileAnew && t('cancel_and_file_a_new_one');
  return (
    <WarningBanner
      title={t('returned_for_correction_reason')}
      text={[newest.reason, advice].filter(Boolean).join('\n')}
      style={style}
    />
  );
}
