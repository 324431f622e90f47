/*
 * Puts a warning with a submit and a cancel button in front of a device request, and leaves the
 * work of both to useDeviceLinkRequest. DeviceBindingSheet shows it while isConfirming is set.
 */
import { type ConfirmationProps, useDeviceLinkRequest } from '@/data/device/useDeviceLinkRequest';
import { drawings } from '@/design-system/images/drawings';
import { appColors } from '@/design-system/palette/appColors';
import { useTranslation } from '@/i18n/useTranslation';
import { DeviceNotice } from '../../widgets/DeviceNotice/DeviceNotice';
import { DeviceNoticeButton } from '../../widgets/DeviceNotice/DeviceNoticeButton';

/** Explains what linking this device to the employee means, and asks for confirmation. */
export function DeviceRequestConfirmationSheet(props: ConfirmationProps) {
  const { t } = useTranslation();
  // The hook gets the props whole, including onClose, which this component never calls itself.
  // While isBusy is set, the cancel button is disabled, so a request under way can't be cancelled
  // from here.
  const { isBusy, submit, cancel } = useDeviceLinkRequest(props);
  return (
    <DeviceNotice
      visible={props.visible}
      minHeight={0.55}
      drawing={drawings.warning}
      color={appColors.YellowWarning}
      background={appColors.WarningYellowLight}
      title={t('mobile.request_change.confirm-header')}
      body={t('mobile.request_change.confirm-description')}
    >
      <DeviceNoticeButton text={t('action.submit_request')} isBusy={isBusy} onPress={submit} />
      <DeviceNoticeButton
        text={t('action.cancel')}
        look="white"
        disabled={isBusy}
        onPress={cancel}
      />
    </DeviceNotice>
  );
}
