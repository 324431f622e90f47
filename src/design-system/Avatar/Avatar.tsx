import { type ImageSourcePropType, StyleSheet, View, type ViewProps } from 'react-native';
import { useFailedLoad } from '@/core/device/useFailedLoad';
import { t } from '@/i18n/i18n';
import { LeftToRight } from '@/platform/direction/LeftToRight';
import { IconEnum } from '../Icon/IconEnum';
import { layoutSharedStyles } from '../styles/layoutSharedStyles';
import { AvatarIcon, AvatarImage, AvatarInitials, AvatarStatus } from './AvatarParts';
import { resolveAvatarInitials } from './avatarInitials';
import { type AvatarVariant, resolveAvatarVariant } from './resolveAvatarVariant';
import {
  type AvatarColor,
  type AvatarPresence,
  type AvatarSize,
  getAvatarStatusSize,
  useAvatarThemedStyles,
} from './useAvatarThemedStyles';

export type AvatarProps = ViewProps & {
  variant?: AvatarVariant;
  size?: AvatarSize;
  color?: AvatarColor;
  name?: string | null;
  initials?: string | null;
  /**
   * After an error the image isn't loaded again until the connection returns. So a list that reuses
   * its rows has to give the avatar a `key` that contains the address.
   */
  source?: string | ImageSourcePropType | null;
  /** A member of `IconEnum`, or an SVG document as text. */
  icon?: string;
  avatarStatus?: AvatarPresence | null;
};

function getSource(source: AvatarProps['source']): ImageSourcePropType | null {
  if (typeof source === 'string') return source ? { uri: source } : null;
  const isEmpty = typeof source === 'object' && source && 'uri' in source && !source.uri;
  return isEmpty ? null : (source ?? null);
}

export function Avatar({
  variant = 'image',
  size = 'm',
  color = 'grey',
  name,
  initials,
  source,
  icon = IconEnum.User,
  avatarStatus,
  accessibilityLabel: ownLabel,
  'aria-hidden': isHidden,
  style,
  ...others
}: AvatarProps) {
  const { themedStyles } = useAvatarThemedStyles();
  const accessibilityLabel =
    ownLabel ?? (name ? t('screen_reader.avatar_of', { name }) : t('screen_reader.avatar'));
  // An icon without a name isn't a person's picture, so screen readers skip it.
  const isDecoration = variant === 'icon' && !name && ownLabel === undefined;
  const [hasFailed, setHasFailed] = useFailedLoad<true>();
  const photo = hasFailed ? null : getSource(source);
  const drawn = resolveAvatarVariant(variant, photo, name, initials);
  const letters = resolveAvatarInitials(name, initials);
  const dot = getAvatarStatusSize(size);
  return (
    // The status dot is at the top right in both directions.
    <LeftToRight
      {...others}
      accessible
      accessibilityRole="image"
      accessibilityLabel={accessibilityLabel}
      aria-hidden={isHidden ?? isDecoration}
      style={style}
    >
      <View
        style={[
          layoutSharedStyles.center,
          layoutSharedStyles.overflowHidden,
          themedStyles[size],
          drawn === 'image' ? themedStyles.baseImageVariant : themedStyles[color],
        ]}
      >
        {drawn === 'image' && photo && (
          <AvatarImage
            source={photo}
            size={size}
            accessibilityLabel={accessibilityLabel}
            onError={() => setHasFailed(true)}
          />
        )}
        {drawn === 'initials' && letters && (
          <AvatarInitials initials={letters} size={size} color={color} />
        )}
        {drawn === 'icon' && <AvatarIcon icon={icon} size={size} color={color} />}
      </View>
      {avatarStatus && dot && <AvatarStatus status={avatarStatus} size={dot} style={styles.dot} />}
    </LeftToRight>
  );
}

const styles = StyleSheet.create({
  // biome-ignore lint/plugin: at the right in both languages
  dot: { position: 'absolute', top: 0, right: 0 },
});
