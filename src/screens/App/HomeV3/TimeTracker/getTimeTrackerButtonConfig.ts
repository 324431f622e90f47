import type { Dayjs } from 'dayjs';
import { getTimeShiftWindow } from '@/data/timeTracker/getTimeShiftWindow';
import type { TimeTrackerState, TrackerPunchWindow } from '@/data/timeTracker/TimeTrackerState';
import type { TrackerActionType } from './trackerActions';

export type TimeTrackerButtonConfig = {
  punchWindow: TrackerPunchWindow;
  primary: TrackerActionType;
  secondary?: TrackerActionType;
  /** The work is done; a later punch would only replace the last one. */
  isOptional?: boolean;
};

/** Outside the windows for punching. While a break may be taken, it is the only way to stop working. */
const BUTTONS_BETWEEN_WINDOWS = {
  'not-available': 'record',
  running: 'break_end',
  available: 'break_start',
} as const;

export function getTimeTrackerButtonConfig(
  state: TimeTrackerState,
  now: Dayjs,
): TimeTrackerButtonConfig {
  const { breakState, currentTimeShift, currentStateShift } = state;
  const isOptional =
    Boolean(currentStateShift?.out_time) &&
    (!currentTimeShift || currentTimeShift === currentStateShift);
  const punchWindow = getTimeShiftWindow(state, now);
  if (punchWindow === 'punch_in' && !currentTimeShift?.in_time) {
    return { punchWindow, primary: 'punch_in' };
  }
  if (punchWindow === 'punch_out' && breakState !== 'running') {
    const secondary = breakState === 'available' ? 'break_start' : undefined;
    return { punchWindow, primary: 'punch_out', secondary, isOptional };
  }
  return { punchWindow, primary: BUTTONS_BETWEEN_WINDOWS[breakState], isOptional };
}
