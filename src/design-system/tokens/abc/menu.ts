/**
 * Styles floating layers: dropdown menus, tooltips and popovers, each placed 4 away from its
 * trigger. In a menu, a selected item looks like a pressed one, with the same #f3f3f8 fill, while
 * the indicator names its chosen state checked, so the two state names can't be swapped. The
 * separator's horizontal spacing is the string '-4', which lets the line reach past its normal
 * bounds and needs converting before any arithmetic.
 */
export const dropdownMenuTokens = {
  colors: {
    bg: '#ffffff',
    border: '#e8e8f0',
    label: { text: '#101014' },
    item: {
      text: {
        default: '#101014',
        hover: '#101014',
        pressed: '#101014',
        selected: '#101014',
        disabled: '#bdbdca',
      },
      iconLeading: {
        default: '#45454d',
        hover: '#45454d',
        pressed: '#101014',
        selected: '#101014',
        disabled: '#bdbdca',
      },
      iconTrailing: {
        default: '#45454d',
        hover: '#45454d',
        pressed: '#101014',
        selected: '#101014',
        disabled: '#bdbdca',
      },
      bg: {
        default: '#ffffff',
        hover: '#f9f9fc',
        pressed: '#f3f3f8',
        selected: '#f3f3f8',
        disabled: '#ffffff',
      },
      border: {
        default: '#e8e8f0',
        hover: '#e8e8f0',
        pressed: '#e8e8f0',
        selected: '#e8e8f0',
        disabled: '#dddde7',
      },
    },
    itemIndicator: {
      icon: {
        default: '#45454d',
        hover: '#45454d',
        pressed: '#101014',
        checked: '#101014',
        disabled: '#bdbdca',
      },
    },
    separator: { line: '#e8e8f0' },
    shortcut: {
      text: {
        default: '#101014',
        hover: '#101014',
        pressed: '#101014',
        selected: '#101014',
        disabled: '#bdbdca',
      },
    },
  },
  dimensions: {
    sideOffset: 4,
    arrowSpacingH: 12,
    label: { spacingV: 8, spacingH: 12 },
    group: { spacingV: 8, spacingH: 12, gap: 8 },
    item: {
      spacingV: 8,
      spacingH: 12,
      gap: 8,
      borderRadius: 8,
      borderWidth: 1,
      strokeStyle: 'solid',
      focusRingRadius: 10,
      iconLeadingSize: 16,
      iconTrailingSize: 16,
      imageSize: 24,
    },
    itemIndicator: { spacingV: 8, spacingH: 12, iconSize: 16 },
    separator: { spacingV: 8, spacingH: '-4', borderWidth: 1, strokeStyle: 'solid' },
  },
};

/**
 * Border and background share one colour, so the border adds size without showing as a line;
 * changing only the background would reveal it. The three maximum widths rise in steps of 80: 160,
 * 240 and 320.
 */
export const tooltipTokens = {
  colors: { text: '#ffffff', bg: '#101014', border: '#101014' },
  dimensions: {
    spacingV: 8,
    spacingH: 12,
    widthMaxS: 160,
    widthMaxM: 240,
    widthMaxL: 320,
    borderRadius: 8,
    borderWidth: 1,
    offset: 4,
    arrowSpacing: 8,
  },
};

/**
 * Width may range from 160 to 320, the upper limit matching the widest tooltip.
 */
export const popoverTokens = {
  colors: { bg: '#ffffff', border: '#e8e8f0' },
  dimensions: {
    arrowSpacingH: 12,
    sideOffset: 4,
    close: { marginTop: 8, marginTrailing: 8, marginBottom: 8, marginLeading: 8 },
    content: {
      spacingV: 8,
      spacingH: 12,
      widthMin: 160,
      widthMax: 320,
      borderRadius: 8,
      borderWidth: 1,
      strokeStyle: 'solid',
    },
  },
};
