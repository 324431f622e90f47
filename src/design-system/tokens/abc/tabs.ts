/**
 * Sets tab colours once for both orientations and sizes separately for each. The line thickness
 * switches axis: horizontal tabs give the indicator and track a height, vertical tabs a width, 2
 * over 1 in both cases. The hover key is hovered here, not hover as in the other token groups, so
 * a shared state lookup has to translate it.
 */
export const tabsTokens = {
  colors: {
    content: {
      text: {
        default: '#6b6b75',
        hovered: '#45454d',
        pressed: '#101014',
        selected: '#101014',
        disabled: '#bdbdca',
      },
      icon: {
        default: '#6b6b75',
        hovered: '#45454d',
        pressed: '#101014',
        selected: '#101014',
        disabled: '#bdbdca',
      },
    },
    indicator: { bg: { selected: '#101014' } },
    track: { bg: '#e8e8f0' },
    overflow: { trigger: { bg: '#ffffff', border: '#00000000', icon: '#6b6b75' } },
  },
  dimensions: {
    horizontal: {
      widthMin: 40,
      spacingH: 8,
      spacingV: 0,
      gap: 2,
      content: { heighthMin: 36, iconSize: 16, spacingH: 0, spacingV: 0, gap: 8 },
      indicator: { height: 2, borderRadius: 2 },
      track: { height: 1 },
      overflow: { trigger: { widthMin: 40, iconSize: 16, borderWidth: 0 } },
    },
    vertical: {
      widthMin: 40,
      spacingH: 8,
      spacingV: 0,
      gap: 2,
      content: { heighthMin: 36, iconSize: 16, spacingH: 0, spacingV: 0, gap: 8 },
      indicator: { width: 2, borderRadius: 8 },
      track: { width: 1 },
      overflow: { trigger: { heighthMin: 40, iconSize: 16, borderWidth: 1 } },
    },
  },
};
