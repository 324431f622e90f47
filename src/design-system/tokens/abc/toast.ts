/**
 * Gives the sizes of toasts and banners, with no colours among them.
 */
export const toastTokens = {
  dimensions: {
    spacingV: 8,
    spacingH: 12,
    width: 320,
    heightMin: 40,
    gap: 8,
    borderRadius: 8,
    borderWidth: 1,
    strokeStyle: 'solid',
    leading: { iconSize: 24 },
    middle: { gap: 8, textGap: 4, actionsGap: 8 },
  },
};

/**
 * Border width is set per side, unlike the single value for toasts, so one edge can be dropped
 * without affecting the others.
 */
export const bannerTokens = {
  dimensions: {
    spacingV: 8,
    spacingH: 12,
    width: 328,
    gap: 8,
    borderRadius: 8,
    borderWidthTop: 1,
    borderWidthTrailing: 1,
    borderWidthBottom: 1,
    borderWidthLeading: 1,
    strokeStyle: 'solid',
    leading: { iconSize: 16 },
    middle: { gap: 8, textGap: 8, actionsGap: 8 },
  },
};
