import { drawings } from '@/design-system/images/drawings';
import { appColors } from '@/design-system/palette/appColors';
import { DeviceNotice } from './DeviceNotice';
import { DeviceNoticeButton } from './DeviceNoticeButton';

type Props = {
  visible: boolean;
  title: string;
  body: string;
  buttonText: string;
  /** Called when the button is pressed, and again when the sheet has closed. */
  onClose: () => void;
};

/**
 * Confirms that this device was linked to the employee, or that the employee's request to link it
 * was sent.
 */
export function GenericDeviceRegistrationSheet({ buttonText, onClose, ...notice }: Props) {
  return (
    <DeviceNotice
      {...notice}
      minHeight={0.45}
      drawing={drawings.check}
      color={appColors.Success700}
      background={appColors.Success25}
      isClosedByBackdrop
      onDismiss={onClose}
    >
      <DeviceNoticeButton text={buttonText} onPress={onClose} />
    </DeviceNotice>
  );
}
