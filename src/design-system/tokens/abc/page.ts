/**
 * Covers the parts that frame and navigate a page: breadcrumbs, page header, pagination, links,
 * the shell and an action header. Breadcrumb links darken from #6b6b75 through #45454d to #101014
 * as they are hovered and pressed, ending at the fixed colour of the current page.
 */
export const breadcrumbTokens = {
  colors: {
    link: { text: { default: '#6b6b75', hover: '#45454d', pressed: '#101014' } },
    ellipsis: { icon: { default: '#45454d', hover: '#45454d', pressed: '#101014' } },
    separator: { icon: '#6b6b75' },
    page: { text: '#101014' },
  },
  dimensions: { gap: 8, spacingV: 8, ellipsisSize: 24, separatorSize: 16 },
};

/**
 * Only vertical spacing is set for the header, so its horizontal inset has to come from the
 * surrounding layout.
 */
export const pageHeaderTokens = {
  colors: {
    bg: '#ffffff',
    border: '#e8e8f0',
    titleSlot: { text: '#101014' },
    subtitleSlot: { text: '#101014' },
    metadataItem: { text: '#101014', icon: '#45454d' },
  },
  dimensions: {
    spacingV: 8,
    borderWidth: 1,
    content: { gap: 8 },
    titleGroup: { gap: 8 },
    trailingSlot: { gap: 8 },
    metadataList: { gap: 8 },
    breadcrumb: { spacingBottom: 8 },
    titleSlot: { gapH: 8, gapV: 8 },
    metadataItem: { iconSize: 16, gap: 8 },
  },
};

/**
 * The four step buttons hold equal values under separate keys, so a restyle must touch each one.
 * They have no pressed state. For page links, activeHovered equals active, so hovering the current
 * page changes nothing, and activeDisabled equals disabled, so a disabled bar no longer marks the
 * current page. With widthMin equal to the height of 32, a short number sits in a square and a
 * long one widens it.
 */
export const paginationTokens = {
  colors: {
    content: { bg: '#ffffff', border: '#e8e8f0' },
    first: {
      icon: { default: '#45454d', hover: '#45454d', disabled: '#bdbdca' },
      bg: { default: '#ffffff', hover: '#f9f9fc', disabled: '#f9f9fc' },
      border: { default: '#e8e8f0', hover: '#e8e8f0', disabled: '#dddde7' },
    },
    previous: {
      icon: { default: '#45454d', hover: '#45454d', disabled: '#bdbdca' },
      bg: { default: '#ffffff', hover: '#f9f9fc', disabled: '#f9f9fc' },
      border: { default: '#e8e8f0', hover: '#e8e8f0', disabled: '#dddde7' },
    },
    next: {
      icon: { default: '#45454d', hover: '#45454d', disabled: '#bdbdca' },
      bg: { default: '#ffffff', hover: '#f9f9fc', disabled: '#f9f9fc' },
      border: { default: '#e8e8f0', hover: '#e8e8f0', disabled: '#dddde7' },
    },
    last: {
      icon: { default: '#45454d', hover: '#45454d', disabled: '#bdbdca' },
      bg: { default: '#ffffff', hover: '#f9f9fc', disabled: '#f9f9fc' },
      border: { default: '#e8e8f0', hover: '#e8e8f0', disabled: '#dddde7' },
    },
    link: {
      text: {
        default: '#101014',
        hover: '#101014',
        active: '#101014',
        activeHovered: '#101014',
        activeDisabled: '#bdbdca',
        disabled: '#bdbdca',
      },
      bg: {
        default: '#ffffff',
        hover: '#f9f9fc',
        active: '#f3f3f8',
        activeHovered: '#f3f3f8',
        activeDisabled: '#f9f9fc',
        disabled: '#f9f9fc',
      },
      border: {
        default: '#e8e8f0',
        hover: '#e8e8f0',
        active: '#101014',
        activeHovered: '#101014',
        activeDisabled: '#dddde7',
        disabled: '#dddde7',
      },
    },
    ellipsis: {
      icon: { default: '#45454d', disabled: '#bdbdca' },
      bg: { default: '#ffffff', disabled: '#f9f9fc' },
      border: { default: '#e8e8f0', disabled: '#dddde7' },
    },
    summary: { text: '#101014' },
  },
  dimensions: {
    gap: 8,
    item: {
      iconSize: 16,
      height: 32,
      spacingH: 12,
      widthMin: 32,
      borderRadius: 8,
      borderWidth: 1,
      focusRingRadius: 10,
    },
    content: { gap: 8, borderRadius: 8, borderWidth: 1 },
  },
};

/**
 * On hover the underline grows from 0.5 to 1 while its offset stays 2.5, so the line gets thicker
 * without being moved. Visited links keep the default colour in both sets.
 */
export const linkTokens = {
  colors: {
    text: {
      primary: {
        default: '#101014',
        hover: '#45454d',
        active: '#101014',
        visited: '#101014',
        disabled: '#bdbdca',
      },
      onAccent: {
        default: '#ffffff',
        hover: '#dddde7',
        active: '#ffffff',
        visited: '#ffffff',
        disabled: '#6b6b75',
      },
    },
  },
  dimensions: {
    text: {
      default: { textDecorationThickness: 0.5, textUnderlineOffset: 2.5 },
      hover: { textDecorationThickness: 1, textUnderlineOffset: 2.5 },
    },
  },
};

/**
 * Both colours are partly transparent, so whatever lies behind the shell tints it; the result
 * depends on the page background.
 */
export const shellTokens = {
  colors: { bg: 'rgba(253, 253, 251, 0.64)', border: 'rgba(0, 0, 0, 0.08)' },
  dimensions: { borderWidth: 1, borderRadius: 8 },
};

/**
 * Top and bottom spacing have separate keys, so either can change alone.
 */
export const actionHeaderTokens = {
  dimensions: { spacingVTop: 8, spacingVBottom: 8, spacingH: 12, gap: 8 },
};
