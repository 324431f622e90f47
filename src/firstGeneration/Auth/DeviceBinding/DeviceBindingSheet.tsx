/*
 * Leads an employee through a device block with up to three sheets and a loading modal, each
 * switched by a flag from useDeviceBindingSteps. The first sheet gives the reason and takes its
 * buttons from getBlockButtons. Each button carries the name of an action, and a press calls the
 * function of that name on the steps object. The component keeps no state of its own, so which
 * sheet follows which is settled in the hook.
 */
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { getPath } from '@/core/telemetry/getPath';
import { useDeviceBindingSteps } from '@/data/device/useDeviceBindingSteps';
import { drawings } from '@/design-system/images/drawings';
import { appColors } from '@/design-system/palette/appColors';
import { useTranslation } from '@/i18n/useTranslation';
import { DeviceNotice } from '../../widgets/DeviceNotice/DeviceNotice';
import { DeviceNoticeButton } from '../../widgets/DeviceNotice/DeviceNoticeButton';
import { GenericDeviceRegistrationSheet } from '../../widgets/DeviceNotice/GenericDeviceRegistrationSheet';
import { DeviceRequestConfirmationSheet } from './DeviceRequestConfirmationSheet';
import { getBlockButtons } from './getBlockButtons';

const WAITING = {
  drawing: drawings.device,
  color: appColors.GrayModern600,
  background: appColors.UtilityGray50,
};
/**
 * This look is also the fallback: a blockType of null matches neither of the explained types and
 * ends up here.
 */
const BLOCKED = {
  drawing: drawings.warningCircle,
  color: appColors.RED_DEFAULT,
  background: appColors.Error50,
};

/** Says why the service blocks this device, and offers what the employee can do about it. */
export default function DeviceBindingSheet() {
  const { t } = useTranslation();
  const steps = useDeviceBindingSteps({ page: getPath.HomeScreenPath, isFreedAtOnce: true });
  // These three values choose the buttons. With 'blockAppUsage' and canAsk true, the sheet offers
  // a red request button above a white sign-out button; with canAsk false, a single black sign-out
  // button. No list repeats an action, which is why the action can serve as the key.
  const { blockScope, blockType, canAsk, title, text } = steps;
  const isExplained =
    blockType === 'pending_device' || blockType === 'device_used_by_another_employee';
  return (
    <>
      <DeviceNotice
        {...(isExplained ? WAITING : BLOCKED)}
        visible={steps.isShown}
        minHeight={0.5}
        title={t(title)}
        body={t(text)}
      >
        {getBlockButtons(blockScope, blockType, canAsk).map((button) => (
          <DeviceNoticeButton
            key={button.action}
            text={t(button.text)}
            look={button.look}
            onPress={() => void steps[button.action]()}
          />
        ))}
      </DeviceNotice>
      <DeviceRequestConfirmationSheet
        visible={steps.isConfirming}
        onClose={steps.endConfirmation}
      />
      <GenericDeviceRegistrationSheet
        visible={steps.isSubmitted}
        title={t('mobile.request_change.submitted-header')}
        body={t('mobile.request_change.submitted-description')}
        buttonText={t('cta.okay_')}
        onClose={steps.endNotice}
      />
      {steps.isLeaving && <LoadingModal />}
    </>
  );
}
