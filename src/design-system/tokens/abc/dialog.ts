/**
 * Holds the surface, text and spacing values of dialogs and drawers, which share colours, corner
 * radius and inner spacing but nest their keys differently.
 */
export const dialogTokens = {
  colors: {
    content: {
      bg: '#ffffff',
      border: '#e8e8f0',
      header: { text: { title: '#101014', description: '#6b6b75' } },
    },
  },
  dimensions: {
    spacingVMin: 8,
    spacingHMin: 12,
    content: {
      spacingV: 8,
      spacingH: 12,
      borderRadius: 8,
      borderWidth: 1,
      header: { gap: 8, spacingVBottom: 8, text: { gap: 8 } },
      footer: { gap: 8, spacingVTop: 8, actions: { gap: 8 } },
    },
  },
};

/**
 * Header colours sit directly under header here, not under content.header.text as in dialogTokens,
 * and the width is fixed at 328.
 */
export const drawerTokens = {
  colors: {
    bg: '#ffffff',
    border: '#e8e8f0',
    header: { textTitle: '#101014', textDescription: '#6b6b75' },
  },
  dimensions: {
    spacingV: 8,
    spacingH: 12,
    width: 328,
    borderRadius: 8,
    borderWidth: 1,
    strokeStyle: 'solid',
    header: { gap: 8, textGap: 8, spacingVBottom: 8 },
    footer: { gap: 8, actionsGap: 8, spacingVTop: 8 },
  },
};
