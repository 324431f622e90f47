/*
 * Shows a green notice after a password change, wholly under its parent's control: `isVisible`
 * decides whether it appears, and `handlePress` runs on its single button. `isClosable` is passed
 * as false, which leaves that button as the way on.
 */
import { NoticeSheet } from '@/components/sheets/NoticeSheet/NoticeSheet';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';

type Props = { isVisible: boolean; handlePress: () => void };

/** Says that the password has been changed. Its only button leads to the sign-in. */
export function ChangePasswordSuccessModal({ isVisible, handlePress }: Props) {
  const { t } = useTranslation();
  return (
    <NoticeSheet
      visible={isVisible}
      icon={IconEnum.Check}
      color="green"
      body={t('new_password_has_been_created_successfully')}
      isClosable={false}
    >
      <Button text={t('sign_in_to_kelvo')} onPress={handlePress} />
    </NoticeSheet>
  );
}
