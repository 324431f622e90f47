/*
 * Renders a button that hands the request's web link to the platform's share sheet, or nothing if
 * `getRequestUses` doesn't allow sharing. A press builds the link from the open request's details
 * and passes it to `openShareSheet`. Whatever fails on the way ends in the same failure toast.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { toastFailure } from '@/components/messages/toastFailure';
import { getRequestWebUrl } from '@/data/requests/getRequestWebUrl';
import { getRequestUses } from '@/data/requests/rights/getRequestUses';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { useOpenRequest } from '../OpenRequestContext';
import { openShareSheet } from './openShareSheet';

type Props = { withText?: boolean; style?: StyleProp<ViewStyle> };

/** Shares a link to the request in the company's web client. */
export function RequestsV2DetailsShareButton({ withText = false, style }: Props) {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  const { employee, request_type, sequential_id } = details;

  async function shareAddress() {
    try {
      const url = getRequestWebUrl({
        employeeId: employee?.id,
        requestType: request_type,
        sequentialId: sequential_id,
      });
      // Thrown inside the `try`, so that a missing link takes the same path as a sheet that fails
      // to open.
      if (!url) throw new Error('The web app URL is unknown for the current environment');
      // Awaited, because `openShareSheet` logs a failure and throws it again: without `await`, the
      // rejection would miss the `catch`.
      await openShareSheet({ url });
    } catch {
      // The text of this error is meant for developers, so a general message is shown.
      toastFailure();
    }
  }

  // Stays below the hooks, which React needs in the same order at every render.
  if (!getRequestUses(details).canShare) return null;
  return (
    <Button
      variant="secondary"
      iconLeading={IconEnum.Share}
      text={withText ? t('label.share') : undefined}
      accessibilityLabel={t('label.share')}
      onPress={shareAddress}
      style={style}
    />
  );
}
