/*
 * Puts the actions on the open request into the top bar: share, cancel and a button that opens
 * `MoreScreen`. The details decide which of the first two appear. Cancelling takes one of two
 * ways: through the reason screen, or through a confirmation whose second button runs `onCancel`.
 */
import { TopBarButton } from '@/components/frames/ScreenLayout/TopBarButton';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getRequestUses } from '@/data/requests/rights/getRequestUses';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { useOpenRequest } from '../OpenRequestContext';
import { askToCancel } from './askToCancel';
import { RequestsV2DetailsShareButton } from './RequestsV2DetailsShareButton';
import { useOpenReasonScreen } from './useOpenReasonScreen';
import { useRequestDecisions } from './useRequestDecisions';

/** Buttons for sharing and cancelling the request. */
export function RequestsV2DetailsTopBarButtons() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const openReasonScreen = useOpenReasonScreen();
  const { details } = useOpenRequest();
  // Called without reactions, so the details stay open after cancelling. `loading` also covers
  // running checks and other decisions, and only disables the button; `isCancelling` makes it show
  // progress.
  const { onCancel, loading, isCancelling } = useRequestDecisions();

  // The case of the status doesn't matter: "Approved" leads to the reason screen. A pending
  // request, or an approved one that is itself a cancellation request, gets the confirmation.
  function startCancellation() {
    const { status, is_cancellation_request } = details;
    // An approved request is cancelled by a cancellation request, which needs a reason.
    if (status?.toLowerCase() === 'approved' && !is_cancellation_request) {
      // Returns here, so that the confirmation doesn't open over the reason screen.
      return openReasonScreen('cancellation');
    }
    askToCancel(onCancel);
  }

  return (
    <>
      {/* For people who can't decide on the request, this button is in the footer. */}
      {details.can_take_action ? <RequestsV2DetailsShareButton /> : null}
      {getRequestUses(details).canCancel ? (
        <TopBarButton
          icon={IconEnum.Ban}
          appearance="danger"
          accessibilityLabel={t('action.cancel_request')}
          loading={isCancelling}
          disabled={loading}
          onPress={startCancellation}
        />
      ) : null}
      <TopBarButton
        icon={IconEnum.Bars}
        accessibilityLabel={t('label.more')}
        onPress={() => navigation.push('MoreScreen')}
      />
    </>
  );
}
