/**
 * Describes a switch as a track and a thumb, each coloured by four states with a Selected twin for
 * the on position. The sizes depend on each other: thumb 16 plus spacing 2 on both sides gives the
 * track height of 20, and the thumb travels 36 - 4 - 16 = 16. The thumb's border width is 0, so
 * its border colours have no visible effect unless that width is raised.
 */
export const switchTokens = {
  colors: {
    track: {
      bg: {
        default: '#ffffff',
        defaultSelected: '#18181c',
        hover: '#f9f9fc',
        hoverSelected: '#45454d',
        pressed: '#f9f9fc',
        pressedSelected: '#000000',
        disabled: '#e8e8f0',
        disabledSelected: '#bdbdca',
      },
      border: {
        default: '#9595a2',
        defaultSelected: '#18181c',
        hover: '#9595a2',
        hoverSelected: '#45454d',
        pressed: '#9595a2',
        pressedSelected: '#000000',
        disabled: '#e8e8f0',
        disabledSelected: '#bdbdca',
      },
    },
    thumb: {
      bg: {
        default: '#9595a2',
        defaultSelected: '#ffffff',
        hover: '#bdbdca',
        hoverSelected: '#ffffff',
        pressed: '#6b6b75',
        pressedSelected: '#ffffff',
        disabled: '#9595a2',
        disabledSelected: '#ffffff',
      },
      border: {
        default: '#9595a2',
        defaultSelected: '#ffffff',
        hover: '#bdbdca',
        hoverSelected: '#ffffff',
        pressed: '#6b6b75',
        pressedSelected: '#ffffff',
        disabled: '#bdbdca',
        disabledSelected: '#ffffff',
      },
    },
  },
  dimensions: {
    track: {
      spacing: 2,
      height: 20,
      width: 36,
      borderRadius: 400,
      borderWidth: 1,
      focusRingRadius: 402,
    },
    thumb: { height: 16, width: 16, borderRadius: 400, borderWidth: 0 },
  },
};
