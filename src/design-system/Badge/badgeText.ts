/*
 * Turns badge props into the shown text, the label for screen readers and the key of the theme
 * colours.
 */
import { t } from '@/i18n/i18n';
import { capitalize } from '../utils/values';

export type BadgeVariant = 'primary' | 'secondary';
export type BadgeAppearance = 'info' | 'success' | 'warning' | 'danger';
export type BadgeText = string | number | null | undefined;

/** Numbers above `overflowCount` are capped; texts are shown unchanged. */
export function getBadgeText(text: BadgeText, overflowCount: number): string {
  // Zero is not empty: 0 gives "0".
  if (text === undefined || text === null) return '';
  // With an `overflowCount` of 99, the number 100 gives "99+" and 99 stays "99".
  if (typeof text === 'number' && text > overflowCount) return `${overflowCount}+`;
  return String(text);
}

/**
 * Only `false` selects the label without a text.
 */
export const getBadgeAccessibilityLabel = (text: string | false): string =>
  text === false ? t('screen_reader.badge') : t('screen_reader.badge_text', { text });

/**
 * 'primary' and 'danger' give 'primaryDanger'.
 */
export const getBadgeThemeVariant = (variant: BadgeVariant, appearance: BadgeAppearance) =>
  `${variant}${capitalize(appearance)}` as const;
