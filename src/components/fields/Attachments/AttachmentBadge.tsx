import { Badge } from '@/design-system/Badge/Badge';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';

/** Marks a message in a list that has an attachment. */
export function AttachmentBadge({ isPicture = false }: { isPicture?: boolean }) {
  const { t } = useTranslation();
  return (
    <Badge
      // The label is a part of the row's accessible name.
      accessible={false}
      accessibilityLabel={t(
        isPicture ? 'screen_reader.with_picture' : 'screen_reader.with_attachment',
      )}
      variant="secondary"
      iconLeading={isPicture ? IconEnum.Image : IconEnum.Paperclip}
    />
  );
}
