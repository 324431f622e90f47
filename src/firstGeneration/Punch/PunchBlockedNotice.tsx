/*
 * Fills a modal panel with a title, a ban icon, an explanation and a button to go back. It is
 * content only: the surrounding modal and its visibility belong to the parent.
 */
import { Button } from '@/design-system/Button/Button';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { ModalPanel } from './ModalPanel';

/** Shown to employees whom the company doesn't allow to punch in the client. */
export function PunchBlockedNotice({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  // The button calls the same `onClose` that the parent can give to its modal, so both ways of
  // closing can end in the same state. Nothing here starts a punch or changes the restriction.
  return (
    <ModalPanel>
      <Typography variant="titleLarge" align="center">
        {t('blocked_title')}
      </Typography>
      <Icon
        icon={IconEnum.Ban}
        size={10}
        appearance="stateDanger"
        style={layoutSharedStyles.selfCenter}
      />
      <Typography align="center" appearance="secondary">
        {t('blocked_text')}
      </Typography>
      <Button variant="secondary" text={t('back')} onPress={onClose} />
    </ModalPanel>
  );
}
