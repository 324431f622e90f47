import { appColors } from '@/design-system/palette/appColors';
import { t } from '@/i18n/i18n';
import { afternoon, evening, morning } from './dayTimeDrawings';

const EVENING = {
  label: 'lebel.good_evening',
  drawing: evening,
  colors: [appColors.EveningGradientLeft, appColors.EveningGradientRight],
} as const;
const AFTERNOON = {
  label: 'label.good_afternoon',
  drawing: afternoon,
  colors: [appColors.AfternoonGradientLeft, appColors.AfternoonGradientRight],
} as const;
const MORNING = {
  label: 'label.good_morning',
  drawing: morning,
  colors: [appColors.MorningGradientLeft, appColors.MorningGradientRight],
} as const;

export const isEveningHour = (hour: number): boolean => hour <= 5 || hour >= 18;

function getDayTime(hour: number) {
  if (isEveningHour(hour)) return EVENING;
  return hour >= 12 ? AFTERNOON : MORNING;
}

/**
 * The greeting changes at the same hours as the attendance card. The newer home uses other hours.
 */
export const getTimeOfTheDayLabel = (hour: number): string => t(getDayTime(hour).label);
export const getAttendanceCardAnimation = (hour: number): string => getDayTime(hour).drawing;
/** The colours at the card's left and right edge. */
export const getAttendanceCardBackgroundColors = (hour: number) => getDayTime(hour).colors;
