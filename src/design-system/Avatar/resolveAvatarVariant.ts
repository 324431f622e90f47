import { generateAvatarInitials } from './avatarInitials';

export type AvatarVariant = 'image' | 'initials' | 'icon';

/** What can be drawn of what is wished for. Initials given as an empty text are taken as said. */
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
