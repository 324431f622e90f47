import { NoticeSheet } from '@/components/sheets/NoticeSheet/NoticeSheet';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { isLocaleIsAR } from '@/utils/isLocaleIsAR';

type Props = {
  visible: boolean;
  /** Name of the approver on whose behalf the viewer would approve. */
  approver: string;
  /** The request is being reloaded, or a decision on it is already being sent. */
  isBusy: boolean;
  onPressApprove: () => void;
  closeModal: () => void;
};

/** Asks for confirmation before the viewer approves on somebody else's behalf. */
export function BypassApprovalModal({
  visible,
  approver,
  isBusy,
  onPressApprove,
  closeModal,
}: Props) {
  const { t } = useTranslation();
  return (
    <NoticeSheet
      visible={visible}
      icon={IconEnum.CircleCheck}
      body={
        <>
          {t('approve_this_request_on_behalf_of')}
          <Typography variant="titleSmall">{` ${approver}${isLocaleIsAR() ? '؟' : '?'}`}</Typography>
        </>
      }
      onDismiss={closeModal}
    >
      <Button text={t('approve')} disabled={isBusy} onPress={onPressApprove} />
      <Button variant="secondary" text={t('cancel')} onPress={closeModal} />
    </NoticeSheet>
  );
}
