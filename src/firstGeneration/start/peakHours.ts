import { readClockText } from '@/utils/shiftTimes';

/** The peak hours, in which most people punch. */
export const isMorningShift = (hour: number) => hour >= 8 && hour < 10;
export const isNightShift = (hour: number) => hour >= 16 && hour < 18;

export function isHighTrafficTime(hour = new Date().getHours()): boolean {
  return isMorningShift(hour) || isNightShift(hour);
}

export function getCurrentHourGradientColors(hour: number): [string, string] {
  return isNightShift(hour) ? ['#79759B', '#FAFAFB'] : ['#DDF7FF', '#FFFFFF'];
}

/** The animation for the card of the peak-hours screen. */
export function getShiftWiseLottieCard(hour: number): 'morning' | 'evening' {
  return isNightShift(hour) ? 'evening' : 'morning';
}

/** The share of a shift that has passed, from 0 to 1. Both times are taken as times of today. */
export function getElapsedShare(start: string, end: string, now = new Date()): number {
  const from = readClockText(start) ?? Number.NaN;
  const to = readClockText(end) ?? Number.NaN;
  const share = (now.getHours() * 60 + now.getMinutes() - from) / (to - from);
  return Number.isNaN(share) ? 0 : Math.min(1, Math.max(0, share));
}
