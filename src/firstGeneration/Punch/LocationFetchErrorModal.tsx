/*
 * Shows a red icon and one translated message in a modal whose visibility is decided entirely by
 * the parent.
 */
import { AppModal } from '@/components/sheets/AppModal/AppModal';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { ModalPanel } from './ModalPanel';

type Props = { isVisible: boolean; onClose: () => void };

/** Shown when a punch failed because the device found no position. */
export function LocationFetchErrorModal({ isVisible, onClose }: Props) {
  const { t } = useTranslation();
  // The panel has no button of its own, so closing is left to `AppModal`, which receives the
  // parent's `onClose`. The parent has to set `isVisible` to false there, because no state is kept
  // here.
  return (
    <AppModal isVisible={isVisible} onClose={onClose}>
      <ModalPanel>
        <Avatar
          variant="icon"
          icon={IconEnum.CircleExclamation}
          color="red"
          size="xxl"
          style={layoutSharedStyles.selfCenter}
        />
        <Typography align="center" style={layoutSharedStyles.mb24}>
          {t('communication.location_error')}
        </Typography>
      </ModalPanel>
    </AppModal>
  );
}
