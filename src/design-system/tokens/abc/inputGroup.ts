/**
 * Styles text inputs with addons, number steppers and general controls. An input variant joins a
 * shape (outlined, underlined or borderless) with an optional Danger or Success; its colours are
 * found under that joined name, while its radius and border width are found under the size, with
 * the shape as a key suffix. Danger and Success have only default, hover and focused, so a
 * disabled or readOnly input must take its colours from the plain variant or the lookup yields
 * undefined. Borderless variants have no border group at all. Sizes m and s differ only in height,
 * 40 against 32.
 */
export const inputGroupTokens = {
  colors: {
    outlined: {
      border: {
        default: '#bdbdca',
        hover: '#45454d',
        focused: '#101014',
        disabled: '#bdbdca',
        readOnly: '#bdbdca',
      },
      bg: {
        default: '#ffffff',
        hover: '#ffffff',
        focused: '#ffffff',
        disabled: '#f3f3f8',
        readOnly: '#f3f3f8',
      },
      addon: {
        text: { default: '#45454d', disabled: '#bdbdca', readOnly: '#6b6b75' },
        icon: { default: '#45454d', disabled: '#bdbdca', readOnly: '#6b6b75' },
      },
    },
    underlined: {
      border: {
        default: '#bdbdca',
        hover: '#45454d',
        focused: '#101014',
        disabled: '#bdbdca',
        readOnly: '#bdbdca',
      },
      bg: {
        default: '#ffffff',
        hover: '#ffffff',
        focused: '#ffffff',
        disabled: '#f3f3f8',
        readOnly: '#f3f3f8',
      },
      addon: {
        text: { default: '#45454d', disabled: '#bdbdca', readOnly: '#6b6b75' },
        icon: { default: '#45454d', disabled: '#bdbdca', readOnly: '#6b6b75' },
      },
    },
    outlinedDanger: {
      border: { default: '#f97066', hover: '#d92c20', focused: '#b42318' },
      bg: { default: '#ffffff', hover: '#ffffff', focused: '#ffffff' },
      addon: { text: { default: '#45454d' }, icon: { default: '#45454d' } },
    },
    outlinedSuccess: {
      border: { default: '#31d583', hover: '#039754', focused: '#027a48' },
      bg: { default: '#ffffff', hover: '#ffffff', focused: '#ffffff' },
      addon: { text: { default: '#45454d' }, icon: { default: '#45454d' } },
    },
    underlinedDanger: {
      border: { default: '#fca19b', hover: '#d92c20', focused: '#b42318' },
      bg: { default: '#ffffff', hover: '#ffffff', focused: '#ffffff' },
      addon: { text: { default: '#45454d' }, icon: { default: '#45454d' } },
    },
    underlinedSuccess: {
      border: { default: '#31d583', hover: '#039754', focused: '#027a48' },
      bg: { default: '#ffffff', hover: '#ffffff', focused: '#ffffff' },
      addon: { text: { default: '#45454d' }, icon: { default: '#45454d' } },
    },
    borderless: {
      bg: {
        default: '#ffffff',
        hover: '#ffffff',
        focused: '#ffffff',
        disabled: '#f3f3f8',
        readOnly: '#f3f3f8',
      },
      addon: {
        text: { default: '#45454d', disabled: '#bdbdca', readOnly: '#6b6b75' },
        icon: { default: '#45454d', disabled: '#bdbdca', readOnly: '#6b6b75' },
      },
    },
    borderlessDanger: {
      bg: { default: '#ffffff', hover: '#ffffff', focused: '#ffffff' },
      addon: { text: { default: '#45454d' }, icon: { default: '#45454d' } },
    },
    borderlessSuccess: {
      bg: { default: '#ffffff', hover: '#ffffff', focused: '#ffffff' },
      addon: { text: { default: '#45454d' }, icon: { default: '#45454d' } },
    },
  },
  dimensions: {
    m: {
      borderRadiusOutlined: 8,
      borderRadiusBorderless: 8,
      borderRadiusUnderlined: 0,
      borderWidthOutlined: 1,
      borderWidthBorderless: 0,
      borderWidthUnderlined: 1,
      strokeStyle: 'solid',
      height: 40,
      addon: { iconSize: 16, gap: 8, spacingV: 8, spacingHLeading: 12, spacingHTrailing: 12 },
    },
    s: {
      borderRadiusOutlined: 8,
      borderRadiusBorderless: 8,
      borderRadiusUnderlined: 0,
      borderWidthOutlined: 1,
      borderWidthBorderless: 0,
      borderWidthUnderlined: 1,
      strokeStyle: 'solid',
      height: 32,
      addon: { iconSize: 16, gap: 8, spacingV: 8, spacingHLeading: 12, spacingHTrailing: 12 },
    },
  },
};

/**
 * Stepper colours equal the icon, background and border values of controlTokens, and its radii and
 * border widths equal those of inputGroupTokens, so the stepper lines up with the input around it.
 * They are separate literals, so a new corner radius for inputs has to be entered here too. The m
 * and s entries hold the same values at present, yet both keys are needed because the size is part
 * of the lookup path.
 */
export const numberInputTokens = {
  colors: {
    stepper: {
      border: { default: '#e8e8f0', hover: '#e8e8f0', pressed: '#e8e8f0', disabled: '#dddde7' },
      icon: { default: '#45454d', hover: '#45454d', pressed: '#101014', disabled: '#bdbdca' },
      bg: { default: '#ffffff', hover: '#f9f9fc', pressed: '#f3f3f8', disabled: '#f9f9fc' },
    },
  },
  dimensions: {
    m: {
      spacingHTrailing: 12,
      spacingHTrailingFollowed: 12,
      stepper: {
        borderRadiusOutlined: 8,
        borderRadiusBorderless: 8,
        borderRadiusUnderlined: 0,
        borderWidthOutlined: 1,
        borderWidthBorderless: 0,
        borderWidthUnderlined: 1,
        strokeStyle: 'solid',
        iconSize: 16,
        spacingH: 12,
      },
    },
    s: {
      spacingHTrailing: 12,
      spacingHTrailingFollowed: 12,
      stepper: {
        borderRadiusOutlined: 8,
        borderRadiusBorderless: 8,
        borderRadiusUnderlined: 0,
        borderWidthOutlined: 1,
        borderWidthBorderless: 0,
        borderWidthUnderlined: 1,
        strokeStyle: 'solid',
        iconSize: 16,
        spacingH: 12,
      },
    },
  },
};

/**
 * Only colours are given here. Text stays #101014 until disabled, whereas the icon darkens from
 * #45454d to #101014 on press. The disabled background is the same #f9f9fc as on hover, so the two
 * states are told apart by the border and the faded text and icon, not by the fill.
 */
export const controlTokens = {
  colors: {
    text: { default: '#101014', hover: '#101014', pressed: '#101014', disabled: '#bdbdca' },
    icon: { default: '#45454d', hover: '#45454d', pressed: '#101014', disabled: '#bdbdca' },
    bg: { default: '#ffffff', hover: '#f9f9fc', pressed: '#f3f3f8', disabled: '#f9f9fc' },
    border: { default: '#e8e8f0', hover: '#e8e8f0', pressed: '#e8e8f0', disabled: '#dddde7' },
  },
};
