import { shadows } from './abc/shadows';

/** The tokens in which dark mode differs from light mode, in both themes. */
export const DARK_CHANGES = {
  'colors.sys.bg.primary': '#101014',
  'colors.comp.badge.primaryInfo.bg': '#2970ff',
  'shadows.sys.shadow.sm': shadows.sys.shadow.sm.toReversed(),
  'shadows.comp.dropdownMenu.content': shadows.comp.dropdownMenu.content.toReversed(),
};
