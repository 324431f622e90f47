/*
 * Fills the place of a list without rows, either with the caller's own words and action or with a
 * failure and a retry button. Both cases are drawn by the same `Empty`.
 */
import { Empty } from '@/design-system/Empty/Empty';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { getErrorMessage } from '@/utils/errorMessages';

export type EmptyRowsProps = {
  title: string;
  description?: string;
  /** A member of `IconEnum`; a magnifying glass when absent. */
  icon?: string;
  actionText?: string;
  onAction?: () => void;
};

type Props = EmptyRowsProps & { error: unknown; onRetry: () => void };

/** A failed load never looks like an empty list. */
export function EmptyRows({
  title,
  description,
  icon = IconEnum.MagnifyingGlass,
  actionText,
  onAction,
  error,
  onRetry,
}: Props) {
  const { t } = useTranslation();
  // The error is looked at first, so the caller's title, icon and action are left out after a
  // failure. The translated sentence is handed to `getErrorMessage` as its fallback.
  if (error) {
    return (
      <Empty
        avatarIcon={IconEnum.TriangleExclamation}
        title={t('label.404_title')}
        description={getErrorMessage(error, t('something_went_wrong_try_again'))}
        primaryActionText={t('start.retry')}
        onPrimaryActionPress={onRetry}
      />
    );
  }
  return (
    <Empty
      avatarIcon={icon}
      title={title}
      description={description}
      primaryActionText={actionText}
      onPrimaryActionPress={onAction}
    />
  );
}
