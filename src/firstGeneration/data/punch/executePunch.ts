import { showReviewPopup } from '@/core/device/showReviewPopup';
import { sayFailure } from '@/core/http/sayFailure';
import { jLogger } from '@/core/logging/jLogger';
import { queryClient } from '@/core/query/queryClient';
import { runWrite } from '@/core/query/runWrite';
import { sendMixPanelFakeGps } from '@/core/telemetry/analytics';
import { getPath } from '@/core/telemetry/getPath';
import { createGeofencingLog } from '@/data/punch/createGeofencingLog';
import { type PunchRestriction, RestrictionConfigEnum } from '@/data/punch/PunchRestriction';
import { getPunchRestrictionQueryOptions } from '@/data/punch/punchRestrictionApi';
import { readPunchDay } from '@/data/punch/readPunchDay';
import { sendPunch } from '@/data/punch/sendPunch';
import { PUNCH_WRITE } from '@/data/punch/useGeofencePunchMutation';
import type { SessionEmployee } from '@/data/session/SessionEmployee';
import { store } from '@/data/store';
import { location } from '@/platform/location';
import { getErrorMessage } from '@/utils/errorMessages';
import { shareWhileRunning } from '@/utils/shareWhileRunning';
import {
  checkPermission,
  ensureDeviceLocationEnabled,
  getCurrentPosition,
  NOT_PERMITTED,
} from '../geolocation/locationServices';
import type { DevicePosition } from '../geolocation/useLocationStore';
import { startPunchBlock } from './punchBlockTimer';
import { getValidLocations } from './validLocations';

/** The result of a punch. After a failure, one of the flags names its cause. */
export type PunchActionResult = {
  success: boolean;
  /** The person has already been offered to open the location settings. */
  isDeviceLocationDisabled?: true;
  isPermissionDenied?: true;
  isMockLocation?: true;
  isOutOfRange?: true;
  /** According to the latest data, this punch is no longer due. */
  isOutdated?: true;
  /** The phone was suspended before the punch was sent. */
  isTooLate?: true;
  /** Only for logs. */
  error?: string;
  /** The person has already seen a message about the failure. */
  isSaid?: true;
};

/** Whether the punch that was pressed is still due according to the latest data of the day. */
export type IsOffered = (day: PunchRestriction) => boolean;

type Press = { startWatching?: () => Promise<boolean>; isOffered?: IsOffered };

/**
 * Milliseconds. Finding the position and loading the day never take this long while the client
 * runs. If more time has passed, the phone was suspended meanwhile, and the punch would be sent at a
 * moment that the person didn't choose.
 */
const LONGEST_PREPARATION = 60_000;

const TOO_LATE: PunchActionResult = {
  success: false,
  isTooLate: true,
  error: 'The phone was suspended before the punch was sent',
};

const PUNCHES_BEFORE_REVIEW = 5;
const SHORTEST_PAUSE = 60;
let locatedPunches = 0;

function finishLocatedPunch() {
  startPunchBlock(SHORTEST_PAUSE);
  locatedPunches += 1;
  if (locatedPunches === PUNCHES_BEFORE_REVIEW) void showReviewPopup();
}

const getEmployee = () => store.getState().authUser.employee;

function fail(reason: string): PunchActionResult {
  const error = `Error sending geolocation: ${reason}`;
  jLogger.error(new Error(error));
  return { success: false, error, isSaid: true };
}

async function punchAt(
  employee: SessionEmployee,
  position: DevicePosition,
  isOffered: IsOffered,
  start: number,
): Promise<PunchActionResult> {
  const fresh = await readPunchDay();
  if (fresh && !isOffered(fresh)) return { success: false, isOutdated: true };
  const restriction =
    fresh ?? (await queryClient.ensureQueryData(getPunchRestrictionQueryOptions()));
  const [place] = getValidLocations(restriction, position);
  const key = restriction.punch_restriction_config?.key;
  if (!place && key !== RestrictionConfigEnum.NO_RESTRICTION) {
    return { success: false, isOutOfRange: true };
  }
  const log = await createGeofencingLog({
    employee,
    position,
    location_id: place?.id ?? '0',
    timezone: place?.timezone,
  });
  // Otherwise this would punch for another employee who has signed in during the search for the
  // position.
  if (getEmployee()?.id !== employee.id) return fail('The employee has signed out');
  if (Date.now() - start > LONGEST_PREPARATION) return TOO_LATE;
  const outcome = await runWrite({
    ...PUNCH_WRITE,
    send: () => sendPunch({ action: 'record', log }),
    onSuccess: () => place && finishLocatedPunch(),
  });
  if (outcome.status === 'taken') return { success: true };
  const reason = outcome.status === 'refused' ? outcome.failure.message : 'Another one is sent';
  return fail(`Geofence punch failed: ${reason}`);
}

async function checkIsLocationMocked(): Promise<boolean> {
  try {
    return await location.isMockingDetected();
  } catch (cause) {
    const failure = new Error('Error while checking is location mocked', { cause });
    jLogger.error(failure);
    return false;
  }
}

function refuseMockLocation({ id, organization }: SessionEmployee): PunchActionResult {
  void sendMixPanelFakeGps({
    employee_id: id,
    body: {
      Page_Name: 'HomeScreen',
      Page_URL: getPath.HomeScreenPath,
      org_id: organization?.id,
      fake_gps_msg_home_page_mobile: true,
    },
  });
  return { success: false, isMockLocation: true };
}

/**
 * Runs all checks and punches at the device's position. Finding the position takes up to half a
 * minute. Further calls in that time, from any screen, get the result of the same punch.
 */
export const executePunch = shareWhileRunning(
  async ({ startWatching, isOffered = () => true }: Press = {}): Promise<PunchActionResult> => {
    const employee = getEmployee();
    if (!employee) return fail('Nobody is signed in');
    let position: DevicePosition;
    let start: number;
    try {
      if (!(await ensureDeviceLocationEnabled())) {
        return { success: false, isDeviceLocationDisabled: true };
      }
      if (!(await checkPermission({ promptIfDenied: true }))) {
        return { success: false, isPermissionDenied: true };
      }
      start = Date.now();
      void readPunchDay();
      await startWatching?.();
      if (await checkIsLocationMocked()) return refuseMockLocation(employee);
      position = await getCurrentPosition();
      if (position.isMockLocation) return refuseMockLocation(employee);
      if (Date.now() - start > LONGEST_PREPARATION) return TOO_LATE;
    } catch (failure) {
      jLogger.error(failure, 'Error executing punch');
      const error = getErrorMessage(failure);
      return error === NOT_PERMITTED
        ? { success: false, isPermissionDenied: true }
        : { success: false, error };
    }
    try {
      return await punchAt(employee, position, isOffered, start);
    } catch (failure) {
      sayFailure(failure);
      return fail(getErrorMessage(failure));
    }
  },
);
