import { StyleSheet } from 'react-native';
import { Empty } from '@/design-system/Empty/Empty';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Picture } from '@/design-system/images/Picture';
import { LoadFailure } from '../../messages/LoadFailure/LoadFailure';

export type EmptyRowsProps = {
  title: string;
  description?: string;
  /** A member of `IconEnum`; a magnifying glass when absent. */
  icon?: string;
  /** An illustration instead of the icon. */
  picture?: string;
  actionText?: string;
  actionIcon?: string;
  /** Makes the button secondary, where the screen has another one for the same action. */
  isActionSecondary?: boolean;
  onAction?: () => void;
};

type Props = EmptyRowsProps & { error: unknown; onRetry: () => void };

/**
 * Shown in a list without rows: an error with a retry button when the list couldn't be loaded,
 * otherwise the text for an empty list.
 */
export function EmptyRows({
  title,
  description,
  icon = IconEnum.MagnifyingGlass,
  picture,
  actionText,
  actionIcon,
  isActionSecondary = false,
  onAction,
  error,
  onRetry,
}: Props) {
  if (error) return <LoadFailure error={error} onRetry={onRetry} />;
  return (
    <Empty
      avatarIcon={icon}
      mediaSlot={picture && <Picture source={picture} style={styles.picture} />}
      title={title}
      description={description}
      {...(isActionSecondary
        ? {
            secondaryActionText: actionText,
            secondaryActionIconLeading: actionIcon,
            onSecondaryActionPress: onAction,
          }
        : {
            primaryActionText: actionText,
            primaryActionIconLeading: actionIcon,
            onPrimaryActionPress: onAction,
          })}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: 150, alignSelf: 'center' } });
