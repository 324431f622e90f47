/**
 * Maps token paths to the values that replace those of the base theme: one grey for the borders of
 * secondary buttons and interactive cards, and undefined for the remaining three paths.
 */
const GREY = '#9595a2';

/** The tokens in which the theme "kelvo" differs from "abc". */
export const KELVO_CHANGES = {
  'colors.sys.bg.page': undefined,
  'colors.comp.shell': undefined,
  'colors.comp.sun': undefined,
  'colors.comp.btn.secondary.border.default': GREY,
  'colors.comp.btn.secondary.border.hover': GREY,
  'colors.comp.btn.secondary.border.pressed': GREY,
  'colors.comp.card.interactive.border.default': GREY,
  'colors.comp.card.interactive.border.hover': GREY,
  'colors.comp.card.interactive.border.pressed': GREY,
  'colors.comp.card.interactive.border.disabled': GREY,
};
