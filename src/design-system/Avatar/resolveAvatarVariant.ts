import { generateAvatarInitials } from './avatarInitials';

export type AvatarVariant = 'image' | 'initials' | 'icon';

/**
 * Returns the variant to show when the requested one lacks its data. An empty `initials` text is
 * not replaced by initials from the name.
 */
export function resolveAvatarVariant(
  variant: AvatarVariant,
  source: unknown,
  name?: string | null,
  initials?: string | null,
): AvatarVariant {
  if (variant === 'image' && source) return 'image';
  if (variant !== 'image' && variant !== 'initials') return 'icon';
  return (initials ?? generateAvatarInitials(name)) ? 'initials' : 'icon';
}
