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
  /** Draws the button less prominent, where the screen has another one for the same. */
  isActionSecondary?: boolean;
  onAction?: () => void;
};

type Props = EmptyRowsProps & { error: unknown; onRetry: () => void };

/** A failed load never looks like an empty list. */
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
