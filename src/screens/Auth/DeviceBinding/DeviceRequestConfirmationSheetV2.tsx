import { useEffect, useRef } from 'react';
import { NoticeSheet } from '@/components/sheets/NoticeSheet/NoticeSheet';
import { sayFailure } from '@/core/http/sayFailure';
import { jLogger } from '@/core/logging/jLogger';
import { useAppSelector } from '@/core/store/useAppSelector';
import { useDeviceRegistrationRequest } from '@/data/device/useDeviceRegistrationRequest';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';

type Props = {
  visible: boolean;
  /** Hears once how it ended: true only after an accepted request. */
  onClose: (isAccepted: boolean) => void;
};

/** States what linking this device does, and asks for it. */
export function DeviceRequestConfirmationSheetV2({ visible, onClose }: Props) {
  const { t } = useTranslation();
  const employeeId = useAppSelector(({ authUser }) => authUser.employee?.id);
  /** Its own buttons end the sheet before it has slid out; what follows says nothing new. */
  const hasReported = useRef(false);
  useEffect(() => {
    if (visible) hasReported.current = false;
  }, [visible]);

  function report(isAccepted: boolean) {
    if (!hasReported.current) onClose(isAccepted);
    hasReported.current = true;
  }

  const { mutate, isBusy } = useDeviceRegistrationRequest(employeeId ?? 0, {
    onSuccess: () => report(true),
    onError: (failure) => {
      jLogger.error(failure, 'Error in device registration request');
      sayFailure(failure);
      report(false);
    },
  });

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
        loading={isBusy}
        disabled={isBusy}
        onPress={() => employeeId && void mutate()}
        style={layoutSharedStyles.mt16}
      />
      <Button
        variant="secondary"
        text={t('action.cancel')}
        disabled={isBusy}
        onPress={() => report(false)}
        style={layoutSharedStyles.mt4}
      />
    </NoticeSheet>
  );
}
