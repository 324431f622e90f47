/**
 * Supplies the colours and sizes of avatars, their status dots and the counter that ends a group
 * of them. Avatar and counter share the size keys xxl to s and the same heights, so a size chosen
 * for the group fits both, and a height changed in one constant must be changed in the other. A
 * radius of 400 is far above half of the largest height, 56 / 2 = 28, so equal width and height
 * give a circle. Status dots come only in m and s, so larger avatars have to be mapped to one of
 * these.
 */
export const avatarTokens = {
  colors: {
    status: {
      online: { bg: '#12b669', border: '#ffffff' },
      offline: { bg: '#dddde7', border: '#ffffff' },
    },
    grey: { text: '#29292f', icon: '#29292f', bg: '#e8e8f0', border: '#ffffff' },
    green: { text: '#055f3a', icon: '#055f3a', bg: '#ecfdf3', border: '#ffffff' },
    blue: { text: '#0040c1', icon: '#0040c1', bg: '#eff4ff', border: '#ffffff' },
    red: { text: '#b42318', icon: '#b42318', bg: '#fef3f2', border: '#ffffff' },
    yellow: { text: '#65470d', icon: '#65470d', bg: '#fee8bd', border: '#ffffff' },
  },
  dimensions: {
    xxl: {
      iconSize: 24,
      height: 56,
      width: 56,
      borderRadius: 400,
      borderWidth: 2,
      strokeStyle: 'solid',
    },
    xl: {
      iconSize: 24,
      height: 48,
      width: 48,
      borderRadius: 400,
      borderWidth: 2,
      strokeStyle: 'solid',
    },
    l: {
      iconSize: 16,
      height: 40,
      width: 40,
      borderRadius: 400,
      borderWidth: 2,
      strokeStyle: 'solid',
    },
    m: {
      iconSize: 16,
      height: 32,
      width: 32,
      borderRadius: 400,
      borderWidth: 2,
      strokeStyle: 'solid',
    },
    s: {
      iconSize: 16,
      height: 24,
      width: 24,
      borderRadius: 400,
      borderWidth: 2,
      strokeStyle: 'solid',
    },
    status: {
      m: { height: 16, width: 16, borderRadius: 400, borderWidth: 1, strokeStyle: 'solid' },
      s: { height: 12, width: 12, borderRadius: 400, borderWidth: 1, strokeStyle: 'solid' },
    },
  },
};

/**
 * The negative gap makes neighbours overlap, by 8 for xxl to l, 6 for m and 4 for s. It is a
 * string such as '-8', unlike the numeric sizes, so adding to it with + would join text instead of
 * summing. In the counter, widthMin equals height, which keeps a short count round while a longer
 * one can widen it. The focusRingRadius of 402 is the radius of 400 plus 2.
 */
export const avatarGroupTokens = {
  colors: {
    count: {
      text: { default: '#29292f', hover: '#29292f', pressed: '#29292f' },
      bg: { default: '#e8e8f0', hover: '#dddde7', pressed: '#bdbdca' },
      border: { default: '#ffffff', hover: '#ffffff', pressed: '#ffffff' },
    },
  },
  dimensions: {
    xxl: { spacingV: 0, spacingH: 0, gap: '-8' },
    xl: { spacingV: 0, spacingH: 0, gap: '-8' },
    l: { spacingV: 0, spacingH: 0, gap: '-8' },
    m: { spacingV: 0, spacingH: 0, gap: '-6' },
    s: { spacingV: 0, spacingH: 0, gap: '-4' },
    count: {
      focusRingRadius: 402,
      xxl: {
        height: 56,
        widthMin: 56,
        spacingH: 16,
        borderRadius: 400,
        borderWidth: 2,
        strokeStyle: 'solid',
      },
      xl: {
        height: 48,
        widthMin: 48,
        spacingH: 12,
        borderRadius: 400,
        borderWidth: 2,
        strokeStyle: 'solid',
      },
      l: {
        height: 40,
        widthMin: 40,
        spacingH: 8,
        borderRadius: 400,
        borderWidth: 2,
        strokeStyle: 'solid',
      },
      m: {
        height: 32,
        widthMin: 32,
        spacingH: 4,
        borderRadius: 400,
        borderWidth: 2,
        strokeStyle: 'solid',
      },
      s: {
        height: 24,
        widthMin: 24,
        spacingH: 4,
        borderRadius: 400,
        borderWidth: 2,
        strokeStyle: 'solid',
      },
    },
  },
};
