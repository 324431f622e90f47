import { Empty } from '@/design-system/Empty/Empty';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { LoadFailure } from '../../messages/LoadFailure/LoadFailure';

export type EmptyRowsProps = {
  title: string;
  description?: string;
  /** A member of `IconEnum`; a magnifying glass when absent. */
  icon?: string;
  actionText?: string;
  actionIcon?: string;
  onAction?: () => void;
};

type Props = EmptyRowsProps & { error: unknown; onRetry: () => void };

/** A failed load never looks like an empty list. */
export function EmptyRows({
  title,
  description,
  icon = IconEnum.MagnifyingGlass,
  actionText,
  actionIcon,
  onAction,
  error,
  onRetry,
}: Props) {
  if (error) return <LoadFailure error={error} onRetry={onRetry} />;
  return (
    <Empty
      avatarIcon={icon}
      title={title}
      description={description}
      primaryActionText={actionText}
      primaryActionIconLeading={actionIcon}
      onPrimaryActionPress={onAction}
    />
  );
}
