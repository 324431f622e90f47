/*
 * Works out, for one day's records and one moment, which punches are offered and at which places.
 * The state is derived first, the buttons from the state, and the candidates from the state and
 * the buttons' punch window. One `now` serves the first two steps, so both judge the same moment.
 */
import type { Dayjs } from 'dayjs';
import type { PunchAction } from '@/data/punch/awaitedPunch';
import type { PunchRestriction } from '@/data/punch/PunchRestriction';
import { getCandidateLocations } from '@/data/timeTracker/findNearestLocation';
import { getTimeTrackerState } from '@/data/timeTracker/getTimeTrackerState';
import { t } from '@/i18n/i18n';
import { getTimeTrackerButtonConfig, type TrackerButtonSpec } from './getTimeTrackerButtonConfig';

/**
 * A button without an action type stands for the general punch, which callers compare as 'record'.
 */
export const getAction = ({ actionType }: TrackerButtonSpec): PunchAction => actionType ?? 'record';

/** The punches that are possible at the given time, and the places where they are permitted. */
export function getPunchOffer(
  day: PunchRestriction | undefined,
  areBreaksEnabled: boolean,
  now: Dayjs,
) {
  const state = getTimeTrackerState(day, areBreaksEnabled, now);
  const { primary, secondary, punchWindow } = getTimeTrackerButtonConfig(state, t, now);
  return {
    actions: [primary, secondary].flatMap((button) => (button ? getAction(button) : [])),
    candidates: getCandidateLocations(day, punchWindow, state),
  };
}
