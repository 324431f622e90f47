import { Badge } from '@/design-system/Badge/Badge';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';

/** Says of a message in a list that something comes with it. */
export function AttachmentBadge({ isPicture = false }: { isPicture?: boolean }) {
  const { t } = useTranslation();
  return (
    <Badge
      // A part of the row's own name.
      accessible={false}
      accessibilityLabel={t(
        isPicture ? 'screen_reader.with_picture' : 'screen_reader.with_attachment',
      )}
      variant="secondary"
      iconLeading={isPicture ? IconEnum.Image : IconEnum.Paperclip}
    />
  );
}
