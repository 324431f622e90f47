import { type Day, daysBetween } from './days.ts';

/** Minutes before (negative) or after the planned time; null: no punch. */
type Punches = {
  in: number | null;
  out: number | null;
  method?: 'geofencing' | 'biometric' | 'manual';
  /** Minutes after the start at which somebody punched outside every window. */
  stray?: number;
};

// What a month of real records looks like, with one of each case that people meet.
const DAYS: Punches[] = [
  { in: -6, out: 4 },
  { in: 95, out: 12, method: 'biometric' },
  { in: -2, out: -70 },
  { in: 3, out: 21, method: 'biometric', stray: 190 },
  { in: -9, out: null },
  { in: 1, out: 7, method: 'manual' },
  { in: -4, out: 62 },
  { in: null, out: null },
  { in: 0, out: 3, method: 'biometric' },
  { in: 22, out: 25 },
  { in: -12, out: 1, method: 'biometric' },
];

export function typicalPunches(personId: number, day: Day, shiftIndex: number): Punches {
  const index = Math.abs(daysBetween('2020-01-01', day)) + personId + shiftIndex;
  return DAYS[index % DAYS.length] ?? { in: 0, out: 0 };
}
