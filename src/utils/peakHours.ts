/** The windows in which most people punch, on whole clock hours. */
export const isMorningShift = (hour: number) => hour >= 8 && hour < 10;
export const isNightShift = (hour: number) => hour >= 16 && hour < 18;

export function isHighTrafficTime(hour = new Date().getHours()): boolean {
  return isMorningShift(hour) || isNightShift(hour);
}

export function getCurrentHourGradientColors(hour: number): [string, string] {
  return isNightShift(hour) ? ['#79759B', '#FAFAFB'] : ['#DDF7FF', '#FFFFFF'];
}

/** Which of the two animations the card of the peak-hours screen plays. */
export function getShiftWiseLottieCard(hour: number): 'morning' | 'evening' {
  return isNightShift(hour) ? 'evening' : 'morning';
}
