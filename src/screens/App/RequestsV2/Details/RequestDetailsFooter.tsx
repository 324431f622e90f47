/*
 * Offers an approve button for a request that waits for the viewer's action, sends the approval
 * and reports a failure in a toast.
 */
import { SafeAreaKeyboardFooter } from '@/components/KeyboardFooter/SafeAreaKeyboardFooter';
import type { RequestDetails, RequestDetailsParams } from '@/data/requests/RequestDetails';
import { useRequestDetailsApproveMutation } from '@/data/requests/requestMutations';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';
import { getErrorMessage } from '@/utils/errorMessages';

type Props = { data: RequestDetails; requestParams: RequestDetailsParams };

/** What the viewer can do with the request. */
export function RequestDetailsFooter({ data, requestParams }: Props) {
  const { t } = useTranslation();
  // The hook stands before the early return below, since hooks must run in the same order on every
  // render.
  const approval = useRequestDetailsApproveMutation(requestParams, {
    onError: (failure) =>
      Toast.danger({ title: getErrorMessage(failure, t('something_went_wrong_try_again')) }),
  });
  const requestID = data.approval?.id;
  // Both are needed: the viewer's right to act and the id of the approval, which is what the
  // mutation sends as `requestID`, not the id of the request itself.
  if (!data.can_take_action || !requestID) return null;
  // While the approval is pending, the button is disabled, so a second tap doesn't send it twice.
  return (
    <SafeAreaKeyboardFooter>
      <Button
        text={t('action.approve')}
        iconLeading={IconEnum.Check}
        loading={approval.isPending}
        disabled={approval.isPending}
        onPress={() => approval.mutate({ requestID, archive_leave_request: false })}
      />
    </SafeAreaKeyboardFooter>
  );
}
