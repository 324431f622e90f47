/**
 * Describes bordered surfaces: cards, items, lists of selectable items and the line between
 * entries. Each constant pairs colours by state with sizes, and interactive variants add hover and
 * pressed to default and disabled. On a card, selection leaves the background as it is and shows
 * in the border, #101014 or #9595a2 when disabled, so a reader must use the Selected keys for it.
 * Focus ring radii are the corner radius plus 2, as in 12 + 2 = 14 here, and should move with it.
 */
export const cardTokens = {
  colors: {
    predefinedHeader: { textTitle: '#45454d', textSubtitle: '#6b6b75' },
    predefinedContent: {
      textPrimary: '#101014',
      textSecondary: '#45454d',
      textTertiary: '#6b6b75',
    },
    default: {
      bg: { default: '#ffffff', disabled: '#ffffff' },
      border: { default: '#e8e8f0', disabled: '#e8e8f0' },
    },
    interactive: {
      bg: {
        default: '#ffffff',
        hover: '#f9f9fc',
        pressed: '#f3f3f8',
        disabled: '#ffffff',
        defaultSelected: '#ffffff',
        hoverSelected: '#f9f9fc',
        pressedSelected: '#f3f3f8',
        disabledSelected: '#ffffff',
      },
      border: {
        default: '#e8e8f0',
        hover: '#e8e8f0',
        pressed: '#e8e8f0',
        disabled: '#e8e8f0',
        defaultSelected: '#101014',
        hoverSelected: '#101014',
        pressedSelected: '#101014',
        disabledSelected: '#9595a2',
      },
    },
  },
  dimensions: {
    spacing: 16,
    gap: 4,
    borderWidth: 1,
    strokeStyle: 'solid',
    borderRadius: 12,
    focusRingRadius: 14,
    predefinedWidth: 328,
    predefinedHeader: { gap: 8, leadingWidthMax: 48, middleGap: 0 },
    predefinedContent: { gap: 8, middleGap: 0 },
  },
};

/**
 * An interactive item has a darker title than a default one, #101014 against #45454d, and only it
 * has a focusRingRadius. Unlike a card, whose disabled border keeps the default colour, a disabled
 * item changes its border to #dddde7 as well as fading its text.
 */
export const itemTokens = {
  colors: {
    default: {
      bg: { default: '#ffffff', disabled: '#ffffff' },
      border: { default: '#e8e8f0', disabled: '#dddde7' },
      title: { default: '#45454d', disabled: '#bdbdca' },
      description: { default: '#6b6b75', disabled: '#bdbdca' },
    },
    interactive: {
      bg: { default: '#ffffff', hover: '#f9f9fc', pressed: '#f3f3f8', disabled: '#ffffff' },
      border: { default: '#e8e8f0', hover: '#e8e8f0', pressed: '#e8e8f0', disabled: '#dddde7' },
      title: { default: '#101014', hover: '#101014', pressed: '#101014', disabled: '#bdbdca' },
      description: {
        default: '#6b6b75',
        hover: '#6b6b75',
        pressed: '#6b6b75',
        disabled: '#bdbdca',
      },
    },
  },
  dimensions: {
    contentGap: 8,
    mediaGap: 8,
    gap: 8,
    actionsGap: 8,
    default: { spacingV: 8, spacingH: 12, borderRadius: 8, borderWidth: 1, strokeStyle: 'solid' },
    interactive: {
      spacingV: 8,
      spacingH: 12,
      borderRadius: 8,
      borderWidth: 1,
      strokeStyle: 'solid',
      focusRingRadius: 10,
    },
  },
};

/**
 * This colour equals the pressed background of items, so the line would not stand out against a
 * pressed one.
 */
export const separatorTokens = {
  colors: { bg: '#f3f3f8' },
  dimensions: { thickness: 1 },
};

/**
 * Item state colours repeat those of itemTokens.interactive as separate literals, so a change
 * there doesn't reach this list.
 */
export const selectItemListTokens = {
  colors: {
    item: {
      highlight: '#f3e499',
      bg: { default: '#ffffff', hover: '#f9f9fc', pressed: '#f3f3f8', disabled: '#ffffff' },
      border: { default: '#e8e8f0', hover: '#e8e8f0', pressed: '#e8e8f0', disabled: '#dddde7' },
      title: { default: '#101014', hover: '#101014', pressed: '#101014', disabled: '#bdbdca' },
      description: {
        default: '#6b6b75',
        hover: '#6b6b75',
        pressed: '#6b6b75',
        disabled: '#bdbdca',
      },
    },
  },
  dimensions: {
    gap: 8,
    item: {
      spacingV: 8,
      spacingH: 12,
      leadingGap: 8,
      contentGap: 8,
      contentSpacingV: 8,
      gap: 8,
      borderRadius: 8,
      borderWidth: 1,
      strokeStyle: 'solid',
      selectSpacingV: 8,
      focusRingRadius: 10,
    },
  },
};
