import type { PunchAction } from '@/data/punch/awaitedPunch';
import type { GeofencingLogBody } from '@/data/punch/GeofencingLogBody';
import { HomeEvents } from '../HomeEvents';

export type TrackerActionType = Exclude<PunchAction, 'record'>;

const EVENTS: Record<TrackerActionType, string> = {
  punch_in: HomeEvents.TrackerPunchInClicked,
  punch_out: HomeEvents.TrackerPunchOutClicked,
  break_start: HomeEvents.TrackerBreakStartClicked,
  break_end: HomeEvents.TrackerBreakEndClicked,
};

/** Undefined stands for "Record punch": the service decides which punch it is. */
type Action = TrackerActionType | undefined;

export const getPunchEventByButtonAction = (action: Action): string =>
  action ? EVENTS[action] : HomeEvents.TrackerRecordClicked;

/** Only breaks are sent with a type. */
export const getPunchLogTypeByButtonAction = (action: Action): GeofencingLogBody['log_type'] =>
  action === 'break_start' || action === 'break_end' ? action : undefined;
