import { useEffect, useRef } from 'react';
import { NoticeSheet } from '@/components/sheets/NoticeSheet/NoticeSheet';
import { useAppSelector } from '@/core/store/useAppSelector';
import { useDeviceRegistrationRequest } from '@/data/device/useDeviceRegistrationRequest';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { alerts } from '@/platform/alerts';
import { getErrorMessage } from '@/utils/errorMessages';

type Props = {
  visible: boolean;
  /** Hears once how it ended: true only after an accepted request. */
  onClose: (isAccepted: boolean) => void;
};

/** States what linking this device does, and asks for it. */
export function DeviceRequestConfirmationSheetV2({ visible, onClose }: Props) {
  const { t } = useTranslation();
  const employeeId = useAppSelector(({ authUser }) => authUser.employee?.id);
  const { mutateAsync, isPending } = useDeviceRegistrationRequest(employeeId ?? 0);

  /** Its own buttons end the sheet before it has slid out; what follows says nothing new. */
  const hasReported = useRef(false);
  useEffect(() => {
    if (visible) hasReported.current = false;
  }, [visible]);

  function report(isAccepted: boolean) {
    if (!hasReported.current) onClose(isAccepted);
    hasReported.current = true;
  }

  async function submit() {
    if (isPending || !employeeId) return;
    let reason = '';
    try {
      const { success, message = '' } = await mutateAsync();
      if (success) return report(true);
      reason = message;
    } catch (failure) {
      reason = getErrorMessage(failure);
    }
    alerts.alert('', reason || t('something_went_wrong'));
    report(false);
  }

  return (
    <NoticeSheet
      visible={visible}
      icon={IconEnum.TriangleExclamation}
      color="yellow"
      title={t('mobile.request_change.confirm-header')}
      body={t('mobile.request_change.confirm-description')}
      onDismiss={() => report(false)}
    >
      <Button
        text={t('action.submit_request')}
        loading={isPending}
        disabled={isPending}
        onPress={() => void submit()}
        style={layoutSharedStyles.mt16}
      />
      <Button
        variant="secondary"
        text={t('action.cancel')}
        disabled={isPending}
        onPress={() => report(false)}
        style={layoutSharedStyles.mt4}
      />
    </NoticeSheet>
  );
}
