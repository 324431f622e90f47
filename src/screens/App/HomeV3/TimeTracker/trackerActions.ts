import type { GeofencingLogBody } from '@/data/punch/useGeofencePunchMutation';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import type { TranslationKey } from '@/i18n/i18n';
import { HomeEvents } from '../HomeEvents';

/** With "record" the service decides which punch it is. */
export type TrackerActionType = 'punch_in' | 'punch_out' | 'break_start' | 'break_end' | 'record';

type TrackerAction = {
  label: TranslationKey;
  icon: string;
  event: string;
  /** Only breaks say what they are. */
  logType?: GeofencingLogBody['log_type'];
};

export const TRACKER_ACTIONS: Record<TrackerActionType, TrackerAction> = {
  punch_in: {
    label: 'label.punch_in',
    icon: IconEnum.Play,
    event: HomeEvents.TrackerPunchInClicked,
  },
  punch_out: {
    label: 'label.punch_out',
    icon: IconEnum.ArrowLeftFromBracket,
    event: HomeEvents.TrackerPunchOutClicked,
  },
  record: {
    label: 'label.record_a_punch',
    icon: IconEnum.Fingerprint,
    event: HomeEvents.TrackerRecordClicked,
  },
  break_start: {
    label: 'label.break',
    icon: IconEnum.CirclePause,
    event: HomeEvents.TrackerBreakStartClicked,
    logType: 'break_start',
  },
  break_end: {
    label: 'label.resume_work',
    icon: IconEnum.Play,
    event: HomeEvents.TrackerBreakEndClicked,
    logType: 'break_end',
  },
};
