/**
 * Provides the label, message and spacing values of form fields and groups of fields. Validation
 * icon and text share one colour per severity.
 */
export const fieldTokens = {
  colors: {
    labelRequired: { text: '#f04437' },
    label: { text: '#6b6b75' },
    description: { text: '#6b6b75' },
    validation: {
      icon: { error: '#f04437', warning: '#fcb222', info: '#101014', success: '#12b669' },
      text: { error: '#f04437', warning: '#fcb222', info: '#101014', success: '#12b669' },
    },
  },
  dimensions: {
    labelRequired: { spacingLeading: 2 },
    vertical: { default: { gap: 8, content: { gap: 8 } } },
    horizontal: {
      default: { gap: 16, content: { gap: 8 } },
      toggleGroup: { gap: 12, content: { gap: 8 } },
    },
    validation: { gap: 4, iconSize: 16 },
  },
};

/**
 * Toggle groups have an entry only under horizontal, where their gap is 12 instead of 24; a
 * vertical lookup must use default.
 */
export const fieldGroupTokens = {
  dimensions: {
    vertical: { default: { gap: 24 } },
    horizontal: { default: { gap: 24 }, toggleGroup: { gap: 12 } },
  },
};

export const labelTokens = {
  dimensions: { widthMax: 240, gap: 8 },
};
