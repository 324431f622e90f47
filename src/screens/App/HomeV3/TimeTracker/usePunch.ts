import type { Dayjs } from 'dayjs';
import { useRef, useState } from 'react';
import { toastFailure } from '@/components/messages/toastFailure';
import { restAfterEarlierPunch, toastNoPunch } from '@/components/messages/toastNoPunch';
import { jLogger } from '@/core/logging/jLogger';
import { rememberPerson } from '@/core/session/forgetPerson';
import { useAppSelector } from '@/core/store/useAppSelector';
import { useAnalytics } from '@/core/telemetry/useAnalytics';
import { useGeolocationStore } from '@/data/geolocation/useGeolocationStore';
import { waitForPosition } from '@/data/geolocation/waitForPosition';
import type { PunchAction } from '@/data/punch/awaitedPunch';
import { createGeofencingLog } from '@/data/punch/createGeofencingLog';
import { hasNewPunch } from '@/data/punch/findPunch';
import { isDeviceRefused } from '@/data/punch/isDeviceRefused';
import { type PunchRestriction, RestrictionConfigEnum } from '@/data/punch/PunchRestriction';
import { readPunchDay } from '@/data/punch/readPunchDay';
import { useAwaitedPunch } from '@/data/punch/useAwaitedPunch';
import { useGeofencePunchMutation } from '@/data/punch/useGeofencePunchMutation';
import { findNearestLocation } from '@/data/timeTracker/findNearestLocation';
import { Toast } from '@/design-system/Toast/Toast';
import { t } from '@/i18n/i18n';
import { findObstacle } from './findObstacle';
import { getPunchOffer } from './getPunchOffer';
import { showObstacle } from './showObstacle';
import { getPunchEventByButtonAction, getPunchLogTypeByButtonAction } from './trackerActions';

/**
 * Milliseconds. Loading the day and finding the position never take this long while the client
 * runs. If more time has passed, the phone was suspended meanwhile, and the punch would be sent at
 * a moment that the person didn't choose.
 */
const LONGEST_PREPARATION = 20_000;

type Options = {
  restriction: PunchRestriction | undefined;
  areBreaksEnabled: boolean;
  /** The time that the card shows. */
  now: Dayjs;
};

/** Runs all checks and then punches, once for each press. */
export function usePunch({ restriction, areBreaksEnabled, now }: Options) {
  const { trackEvent } = useAnalytics();
  const employee = useAppSelector(({ authUser }) => authUser.employee);
  const { mutate: send } = useGeofencePunchMutation({
    onError: (failure) => {
      jLogger.error(failure, 'Geofence punch error');
      toastFailure(failure, { title: t('label.something_went_wrong') });
    },
  });
  const { counted, unanswered } = useAwaitedPunch();
  const [pending, setPending] = useState<PunchAction>();
  // A ref and not state, because a second press may come before the next render.
  const isHandling = useRef(false);

  async function punch(press: PunchAction) {
    const pressedAt = Date.now();
    const isStillHere = rememberPerson();
    const fresh = await readPunchDay();
    const day = fresh ?? restriction;
    if (isDeviceRefused(day)) return;
    const { actions, candidates } = getPunchOffer(day, areBreaksEnabled, now);
    // The punch is sent only if it is still possible according to the latest data.
    if (fresh && !actions.includes(press)) {
      return press === 'punch_in' || press === 'record' ? restAfterEarlierPunch() : toastNoPunch();
    }
    // "Record punch" stays possible after a punch elsewhere, but would then be the opposite punch.
    const isOutdated =
      fresh && restriction && hasNewPunch(fresh.shift_records, restriction.shift_records);
    if (press === 'record' && isOutdated) return restAfterEarlierPunch();

    const action = press === 'record' ? undefined : press;
    const event = getPunchEventByButtonAction(action);
    const logType = getPunchLogTypeByButtonAction(action);
    const key = day?.punch_restriction_config?.key;
    const locationPermission = useGeolocationStore.getState().permission;
    void trackEvent(event, { locationPermission, locationRestrictionKey: key });

    const { permission, mocked, position } = await waitForPosition();
    const isAnywhere = key === RestrictionConfigEnum.NO_RESTRICTION;
    const nearest = isAnywhere ? undefined : findNearestLocation(candidates, position);
    const obstacle = findObstacle({ permission, mocked, position, action, isAnywhere, nearest });
    if (obstacle) return showObstacle(obstacle);
    if (!employee || !position) return;

    const log = await createGeofencingLog({
      employee,
      position,
      location_id: nearest?.inside ? nearest.location.id : 0,
      timezone: nearest?.location.timezone,
      log_type: logType,
    });
    if (!isStillHere()) return;
    if (Date.now() - pressedAt > LONGEST_PREPARATION) {
      return toastNoPunch(t('label.please_try_again'));
    }
    const outcome = await send({ action: press, log });
    if (outcome.status !== 'taken' || logType) return;
    Toast.success({
      title: t('punch_recorded_successfully'),
      description: t('mobile.punch.success'),
    });
  }

  async function press(action: PunchAction) {
    if (isHandling.current || counted || unanswered) return;
    isHandling.current = true;
    setPending(action);
    await punch(action).catch((failure) => {
      jLogger.error(failure, 'Punch prechecks unexpectedly thrown');
      // The error's message is meant for developers, so a general one is shown.
      toastFailure();
    });
    isHandling.current = false;
    setPending(undefined);
  }

  /**
   * `pending` is the pressed action while it is being prepared and sent, `counted` the one that the
   * service has just accepted.
   */
  return { press, pending: pending ?? unanswered, counted };
}
