/*
 * Shows a warning with one button that submits the request and one that cancels it.
 * `useDeviceLinkRequest` does the work behind both, and dismissing the sheet counts as cancelling.
 */
import { NoticeSheet } from '@/components/sheets/NoticeSheet/NoticeSheet';
import { type ConfirmationProps, useDeviceLinkRequest } from '@/data/device/useDeviceLinkRequest';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';

/** Explains what linking this device means, and asks for a confirmation. */
export function DeviceRequestConfirmationSheetV2(props: ConfirmationProps) {
  const { t } = useTranslation();
  // The hook receives all props, including the parent's `onClose`, while the sheet itself reads
  // only `visible`. During a request `isBusy` disables both buttons, so a second tap neither
  // submits again nor cancels.
  const { isBusy, submit, cancel } = useDeviceLinkRequest(props);
  return (
    <NoticeSheet
      visible={props.visible}
      icon={IconEnum.TriangleExclamation}
      color="yellow"
      title={t('mobile.request_change.confirm-header')}
      body={t('mobile.request_change.confirm-description')}
      onDismiss={cancel}
    >
      <Button
        text={t('action.submit_request')}
        loading={isBusy}
        disabled={isBusy}
        onPress={submit}
      />
      <Button variant="secondary" text={t('action.cancel')} disabled={isBusy} onPress={cancel} />
    </NoticeSheet>
  );
}
