/**
 * Holds the colours and sizes of an accordion as one plain constant, with sizes as bare numbers. A
 * reader picks a container style, borderless or outlined, and combines it with the item values of
 * the same style: the item border has a single colour, and its width of 0 or 1 decides whether it
 * shows. Hover and press change only the header background, while disabled fades title,
 * description and icon to #bdbdca over the default white. Sizes xs to l differ only in
 * triggerIconSize, 20 for l and 16 otherwise.
 */
export const accordionTokens = {
  colors: {
    borderless: { bg: '#00000000' },
    outlined: { bg: '#00000000', border: '#e8e8f0' },
    item: {
      border: '#e8e8f0',
      header: {
        triggerIcon: {
          default: '#101014',
          hover: '#101014',
          pressed: '#101014',
          disabled: '#bdbdca',
        },
        textTitle: {
          default: '#101014',
          hover: '#101014',
          pressed: '#101014',
          disabled: '#bdbdca',
        },
        textDescription: {
          default: '#45454d',
          hover: '#45454d',
          pressed: '#45454d',
          disabled: '#bdbdca',
        },
        bg: { default: '#ffffff', hover: '#f9f9fc', pressed: '#f3f3f8', disabled: '#ffffff' },
      },
      content: { bg: '#ffffff', text: '#45454d' },
    },
  },
  dimensions: {
    borderless: { borderWidth: 0, borderRadius: 8, gap: 0 },
    outlined: { borderWidth: 1, strokeStyle: 'solid', borderRadius: 8, gap: 0 },
    item: {
      strokeStyle: 'solid',
      gap: 0,
      borderless: { borderWidth: 0 },
      outlined: { borderWidth: 1 },
      xs: {
        header: { spacingH: 12, spacingV: 12, gap: 8, triggerIconSize: 16, textGap: 0 },
        content: { spacingH: 12, spacingV: 12 },
      },
      s: {
        header: { spacingH: 12, spacingV: 12, gap: 8, triggerIconSize: 16, textGap: 0 },
        content: { spacingH: 12, spacingV: 12 },
      },
      m: {
        header: { spacingH: 12, spacingV: 12, gap: 8, triggerIconSize: 16, textGap: 0 },
        content: { spacingH: 12, spacingV: 12 },
      },
      l: {
        header: { spacingH: 12, spacingV: 12, gap: 8, triggerIconSize: 20, textGap: 0 },
        content: { spacingH: 12, spacingV: 12 },
      },
    },
  },
};
