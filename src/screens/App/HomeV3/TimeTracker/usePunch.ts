import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDeviceBindingStore } from '@/core/device/useDeviceBindingStore';
import { ApiFailure } from '@/core/http/ApiFailure';
import { jLogger } from '@/core/logging/jLogger';
import { useAppSelector } from '@/core/store/useAppSelector';
import { useAnalytics } from '@/core/telemetry/useAnalytics';
import { useGeolocationStore } from '@/data/geolocation/useGeolocationStore';
import { waitForPosition } from '@/data/geolocation/waitForPosition';
import { createGeofencingLog } from '@/data/punch/createGeofencingLog';
import type { PunchLocation } from '@/data/punch/PunchLocation';
import { type PunchRestriction, RestrictionConfigEnum } from '@/data/punch/PunchRestriction';
import { useGeofencePunchMutation } from '@/data/punch/useGeofencePunchMutation';
import { findNearestLocation } from '@/data/timeTracker/findNearestLocation';
import { Toast } from '@/design-system/Toast/Toast';
import { t } from '@/i18n/i18n';
import { findObstacle } from './findObstacle';
import type { TimeTrackerButtonConfig } from './getTimeTrackerButtonConfig';
import { showObstacle } from './showObstacle';
import { TRACKER_ACTIONS, type TrackerActionType } from './trackerActions';
import { useAwaitedRecords } from './useAwaitedRecords';

function sayFailure(failure: unknown) {
  const message = failure instanceof ApiFailure ? failure.message : '';
  if (!message) jLogger.error(failure, 'Punch prechecks unexpectedly thrown');
  Toast.danger({ title: message || t('label.something_went_wrong') });
}

type Options = {
  restriction: PunchRestriction | undefined;
  /** The places where punching is permitted now. */
  candidates: readonly PunchLocation[];
  buttonConfig: TimeTrackerButtonConfig;
  isFetching: boolean;
};

/** Punches after all checks, once for each press. */
export function usePunch({ restriction, candidates, buttonConfig, isFetching }: Options) {
  const { trackEvent } = useAnalytics();
  const employee = useAppSelector(({ authUser }) => authUser.employee);
  const { mutateAsync: send } = useGeofencePunchMutation();
  const records = restriction?.shift_records;
  const awaited = useAwaitedRecords<TrackerActionType>(records);
  const [handled, setHandled] = useState<TrackerActionType>();
  // Not drawn state: a second press may come before the card has redrawn.
  const isHandling = useRef(false);

  async function attempt(action: TrackerActionType) {
    const { event, logType } = TRACKER_ACTIONS[action];
    const key = restriction?.punch_restriction_config?.key;
    const locationPermission = useGeolocationStore.getState().permission;
    void trackEvent(event, { locationPermission, locationRestrictionKey: key });

    const { permission, mocked, position } = await waitForPosition();
    const isAnywhere = key === RestrictionConfigEnum.NO_RESTRICTION;
    const nearest = isAnywhere ? undefined : findNearestLocation(candidates, position);
    const obstacle = findObstacle({ permission, mocked, position, action, isAnywhere, nearest });
    if (obstacle) return showObstacle(obstacle);
    if (!employee || !position) return;

    const timezone = nearest?.location.timezone;
    const log = createGeofencingLog({
      employee,
      position,
      location_id: nearest?.inside ? nearest.location.id : 0,
      timezone: timezone === null ? 0 : timezone,
      log_type: logType,
    });
    await send(log);
    awaited.start(action, records);
    if (logType) return;
    Toast.success({
      title: t('punch_recorded_successfully'),
      description: t('mobile.punch.success'),
    });
  }

  async function punch(action: TrackerActionType) {
    if (isHandling.current) return;
    if (restriction?.blocked_by_device_binding_policy) {
      const { setDeviceBindingSheet } = useDeviceBindingStore.getState();
      setDeviceBindingSheet({
        show: true,
        blockScope: 'blockPunches',
        blockType: restriction.block_type,
      });
      return;
    }
    isHandling.current = true;
    setHandled(action);
    await attempt(action).catch(sayFailure);
    isHandling.current = false;
    setHandled(undefined);
  }

  const [held, setHeld] = useState<TrackerActionType>();
  const pending = held ?? handled ?? awaited.reason;

  /** What was pressed during a refresh counts only if the fresh state still offers it. */
  const release = useEffectEvent((action: TrackerActionType) => {
    setHeld(undefined);
    if (action === buttonConfig.primary || action === buttonConfig.secondary) void punch(action);
  });
  useEffect(() => {
    if (held && !isFetching) release(held);
  }, [held, isFetching]);

  const press = (action: TrackerActionType) => {
    if (pending) return;
    if (isFetching) setHeld(action);
    else void punch(action);
  };

  /** `pending` is the press that is under way. */
  return { press, pending };
}
