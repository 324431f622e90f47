/*
 * Maps a validation appearance to its icon, icon colour and text style, so that `FieldError` has
 * no cases of its own.
 */
import { IconEnum } from '../Icon/IconEnum';
import type { BaseTokens } from '../tokens/types';

export type ValidationAppearance = 'error' | 'warning' | 'info' | 'success';

const ICONS: Record<ValidationAppearance, string> = {
  error: IconEnum.CircleExclamationSolid,
  warning: IconEnum.TriangleExclamationSolid,
  info: IconEnum.CircleInfoSolid,
  success: IconEnum.CircleCheckSolid,
};

/**
 * The values must be names of styles in `getFieldStyles`. `as const` keeps them as literal types,
 * so `FieldError` can index the themed styles with them.
 */
const TEXT_STYLES = {
  error: 'validationTextError',
  warning: 'validationTextWarning',
  info: 'validationTextInfo',
  success: 'validationTextSuccess',
} as const;

/**
 * A value outside the type gets the error icon.
 */
export const getValidationIcon = (appearance: ValidationAppearance): string =>
  ICONS[appearance] ?? ICONS.error;

export const getValidationIconColor = (
  colors: BaseTokens['colors']['comp']['field'],
  appearance: ValidationAppearance,
): string => colors.validation.icon[appearance];

export const getValidationTextStyleKey = (appearance: ValidationAppearance) =>
  TEXT_STYLES[appearance];
