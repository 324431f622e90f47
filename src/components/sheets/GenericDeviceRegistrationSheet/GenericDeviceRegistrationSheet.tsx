import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { NoticeSheet } from '../NoticeSheet/NoticeSheet';

type Props = {
  visible: boolean;
  title: string;
  body: string;
  buttonText: string;
  /** Runs on the button and again when the sheet has closed. */
  onClose: () => void;
};

/** Tells that this device was linked to the employee, or that they asked for it. */
export function GenericDeviceRegistrationSheet({ buttonText, onClose, ...notice }: Props) {
  return (
    <NoticeSheet {...notice} icon={IconEnum.Check} color="green" onDismiss={onClose}>
      <Button text={buttonText} onPress={onClose} style={layoutSharedStyles.mt16} />
    </NoticeSheet>
  );
}
