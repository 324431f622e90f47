import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { toastFailure } from '@/components/messages/toastFailure';
import { jLogger } from '@/core/logging/jLogger';
import { useAppSelector } from '@/core/store/useAppSelector';
import { useAnalytics } from '@/core/telemetry/useAnalytics';
import { useGeolocationStore } from '@/data/geolocation/useGeolocationStore';
import { waitForPosition } from '@/data/geolocation/waitForPosition';
import { createGeofencingLog } from '@/data/punch/createGeofencingLog';
import { isDeviceRefused } from '@/data/punch/isDeviceRefused';
import type { PunchLocation } from '@/data/punch/PunchLocation';
import { type PunchRestriction, RestrictionConfigEnum } from '@/data/punch/PunchRestriction';
import { type PunchAction, useAwaitedPunch } from '@/data/punch/useAwaitedPunch';
import { useGeofencePunchMutation } from '@/data/punch/useGeofencePunchMutation';
import { findNearestLocation } from '@/data/timeTracker/findNearestLocation';
import { Toast } from '@/design-system/Toast/Toast';
import { t } from '@/i18n/i18n';
import { findObstacle } from './findObstacle';
import type { TimeTrackerButtonConfig } from './getTimeTrackerButtonConfig';
import { showObstacle } from './showObstacle';
import { getPunchEventByButtonAction, getPunchLogTypeByButtonAction } from './trackerActions';

type Options = {
  restriction: PunchRestriction | undefined;
  /** The places where punching is permitted now. */
  candidates: readonly PunchLocation[];
  buttonConfig: TimeTrackerButtonConfig;
  isFetching: boolean;
  /** Somebody sees the card. */
  isActive: boolean;
};

/** Punches after all checks, once for each press. */
export function usePunch(options: Options) {
  const { restriction, candidates, buttonConfig, isFetching, isActive } = options;
  const { trackEvent } = useAnalytics();
  const employee = useAppSelector(({ authUser }) => authUser.employee);
  const { mutate: send } = useGeofencePunchMutation({
    onError: (failure) => {
      jLogger.error(failure, 'Geofence punch error');
      toastFailure(failure, { title: t('label.something_went_wrong') });
    },
  });
  const { start, awaited: counted } = useAwaitedPunch();
  const [handled, setHandled] = useState<PunchAction>();
  // Not drawn state: a second press may come before the card has redrawn.
  const isHandling = useRef(false);

  async function attempt(press: PunchAction) {
    const action = press === 'record' ? undefined : press;
    const event = getPunchEventByButtonAction(action);
    const logType = getPunchLogTypeByButtonAction(action);
    const key = restriction?.punch_restriction_config?.key;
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
    const outcome = await send(log);
    if (outcome.status !== 'taken') return;
    start(press, outcome.answer);
    if (logType) return;
    Toast.success({
      title: t('punch_recorded_successfully'),
      description: t('mobile.punch.success'),
    });
  }

  async function punch(action: PunchAction) {
    if (isHandling.current) return;
    if (isDeviceRefused(restriction)) return;
    isHandling.current = true;
    setHandled(action);
    await attempt(action).catch((failure) => {
      jLogger.error(failure, 'Punch prechecks unexpectedly thrown');
      // The error's own text is for developers.
      toastFailure();
    });
    isHandling.current = false;
    setHandled(undefined);
  }

  const [held, setHeld] = useState<PunchAction>();
  const pending = held ?? handled;

  /** What was pressed during a refresh counts only if the fresh state still offers it. */
  const release = useEffectEvent((action: PunchAction) => {
    setHeld(undefined);
    const { primary, secondary } = buttonConfig;
    const offered = [primary, secondary].map((button) => button && (button.actionType ?? 'record'));
    if (offered.includes(action)) void punch(action);
    else Toast.info({ title: t('label.punch_not_recorded') });
  });
  useEffect(() => {
    if (held && !isFetching && isActive) release(held);
  }, [held, isFetching, isActive]);

  // Who has gone on would punch at a time that they don't know of.
  const isForgotten = useRef(false);
  const leave = useEffectEvent(() => {
    if (!held) return;
    setHeld(undefined);
    isForgotten.current = true;
  });
  useEffect(() => {
    if (!isActive) return leave();
    if (!isForgotten.current) return;
    isForgotten.current = false;
    Toast.info({ title: t('label.punch_not_recorded'), description: t('label.please_try_again') });
  }, [isActive]);

  const press = (action: PunchAction) => {
    if (pending || counted) return;
    if (isFetching) setHeld(action);
    else void punch(action);
  };

  /** `pending` is the press that is under way, `counted` one that the service has just taken. */
  return { press, pending, counted };
}
