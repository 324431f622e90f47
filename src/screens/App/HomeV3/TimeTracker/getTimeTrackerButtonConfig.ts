import type { Dayjs } from 'dayjs';
import { getTimeShiftWindow } from '@/data/timeTracker/getTimeShiftWindow';
import type { TimeTrackerState, TrackerPunchWindow } from '@/data/timeTracker/TimeTrackerState';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { type Translate, t } from '@/i18n/i18n';
import { getNow } from '@/utils/timeOfDay';
import type { TrackerActionType } from './trackerActions';

export type TrackerButtonSpec = {
  /** Undefined for a button that shows only its icon. */
  text?: string;
  accessibilityLabel: string;
  icon: string;
  /** Undefined when the service decides which punch it is. */
  actionType?: TrackerActionType;
};

export type TimeTrackerButtonConfig = {
  punchWindow: TrackerPunchWindow;
  primary: TrackerButtonSpec;
  secondary?: TrackerButtonSpec;
  /** The employee has already punched out. Another punch would only replace the last one. */
  isOptional?: boolean;
};

const LOOKS = {
  punch_in: { label: 'label.punch_in', icon: IconEnum.Play },
  punch_out: { label: 'label.punch_out', icon: IconEnum.ArrowLeftFromBracket },
  break_start: { label: 'label.break', icon: IconEnum.CirclePause },
  break_end: { label: 'label.resume_work', icon: IconEnum.Play },
  record: { label: 'label.record_a_punch', icon: IconEnum.Fingerprint },
} as const;

/**
 * The action between the time windows for punching in and out. While a break is possible, it is the
 * only one.
 */
const BUTTONS_BETWEEN_WINDOWS = {
  'not-available': undefined,
  running: 'break_end',
  available: 'break_start',
} as const;

export function getTimeTrackerButtonConfig(
  state: TimeTrackerState,
  translate: Translate = t,
  now: Dayjs = getNow(),
): TimeTrackerButtonConfig {
  const { breakState, currentTimeShift, currentStateShift } = state;
  const describe = (actionType?: TrackerActionType) => {
    const { label, icon } = LOOKS[actionType ?? 'record'];
    return { accessibilityLabel: translate(label), icon, actionType };
  };
  const describeWithText = (actionType?: TrackerActionType) => {
    const button = describe(actionType);
    return { ...button, text: button.accessibilityLabel };
  };
  const isOptional =
    Boolean(currentStateShift?.out_time) &&
    (!currentTimeShift || currentTimeShift.id === currentStateShift?.id);
  const punchWindow = getTimeShiftWindow(state, now);
  if (punchWindow === 'punch_in' && !currentTimeShift?.in_time) {
    return { punchWindow, primary: describeWithText('punch_in') };
  }
  if (punchWindow === 'punch_out' && breakState !== 'running') {
    const secondary = breakState === 'available' ? describe('break_start') : undefined;
    return { punchWindow, primary: describeWithText('punch_out'), secondary, isOptional };
  }
  const primary = describeWithText(BUTTONS_BETWEEN_WINDOWS[breakState]);
  return { punchWindow, primary, isOptional };
}
