import { appColors } from './appColors';

type Text = string | null | undefined;

/** An empty string means that nothing is drawn in that colour. */
export type ShiftColors = { backgroundColor: string; leftShiftColor: string };
export type DayStatusColors = { backgroundColor: string; topColor: string; textColor: string };
export type PunchStatusColors = { backgroundColor: string; textColor: string };
export type WeekCardStatusColors = { backgroundColor: string; borderColor: string; value: string };

const { BACKGROUND, BLACKISH, BLUE_Light, BLUE_transparent, Error500, GRAY800, Warning600, WHITE } =
  appColors;

const SHIFT_BACKGROUNDS = new Map([
  ['#F084AC', '#FFD6E5'],
  ['#FB9CA2', '#FDE2E4'],
  ['#FFCB9D', '#FFF1E6'],
  ['#FCE292', '#FFF5D9'],
  ['#A6D98D', '#E1EDDA'],
  ['#D9B1D2', '#EAE4E9'],
  ['#D6C3AB', '#F0E5D8'],
]);

/** The colours of a shift's card, by the colour that the service gives the shift. */
export function getColors(shiftColor: Text): ShiftColors {
  const backgroundColor = SHIFT_BACKGROUNDS.get(shiftColor ?? '');
  if (shiftColor && backgroundColor) return { backgroundColor, leftShiftColor: shiftColor };
  // The service's default colour for shifts is replaced by the app's own.
  const isDefaultShift = shiftColor === '#B8DACF';
  return {
    backgroundColor: isDefaultShift ? BLUE_transparent : BLUE_Light,
    leftShiftColor: BLUE_Light,
  };
}

const DAY_COLORS = new Map<string, readonly [background: string, top: string, text?: string]>([
  ['not_required', [WHITE, WHITE]],
  ['is_on_leave', [BACKGROUND, GRAY800]],
  ['is_excused', [BACKGROUND, GRAY800]],
  ['published', [BACKGROUND, '']],
  ['is_present', [BACKGROUND, BACKGROUND]],
  ['late_in', [BACKGROUND, Warning600]],
  ['early_out', [BACKGROUND, Warning600]],
  ['incomplete', [BACKGROUND, Error500]],
  ['is_absent', [appColors.Primary25, Error500, appColors.Error800]],
]);

/** Colours of a day's cell in the attendance calendar. */
export function getDayStatusColor(dayStatus: Text): DayStatusColors {
  const [backgroundColor, topColor, textColor = BLACKISH] = DAY_COLORS.get(dayStatus ?? '') ?? [
    '',
    '',
  ];
  return { backgroundColor, topColor, textColor };
}

/** Colours of the badge of a punch. */
export function getPunchStatusColor(punchType: Text): PunchStatusColors {
  if (punchType === 'in') {
    return { backgroundColor: appColors.Success50, textColor: appColors.Success700 };
  }
  if (punchType === 'out') {
    return { backgroundColor: appColors.Error50, textColor: appColors.Error700 };
  }
  return { backgroundColor: '', textColor: '' };
}

const WEEK_CARD_COLORS = new Map<
  string,
  readonly [background: string, border: string, key: string]
>([
  ['Present', ['#E6F6F0', '#0C4A31', 'present']],
  ['Incomplete', ['#FFE7E3', '#8A2518', 'incomplete']],
  ['Absent', ['#FFE7E3', '#8A2518', 'absent_']],
  ['Not Required', ['#FFFFFF', appColors.PRIMARY_COLOR, 'not_required']],
]);

/**
 * Colours and translation key for a day's card in the week view, by the English label that the
 * service sends.
 */
export function getWeekCardStatusColor(label: Text): WeekCardStatusColors {
  const [backgroundColor, borderColor, value] = WEEK_CARD_COLORS.get(label ?? '') ?? ['', '', ''];
  return { backgroundColor, borderColor, value };
}
