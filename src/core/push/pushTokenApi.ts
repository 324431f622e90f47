import { push } from '@/platform/push';
import { getIsHuawei } from '../device/getIsHuawei';
import { handleApi } from '../http/handleApi';
import { rememberPerson } from '../session/forgetPerson';
import { getStorage } from '../storage/getStorage';
import { GeneralStorageKeysEnum as Keys } from '../storage/storageKeys';

export const FIREBASE_SERVICE_NAME = 'firebase';
export const HUAWEI_PUSH_KIT_SERVICE_NAME = 'push_kit';

/** The push service that delivers the messages for this device. */
const getServiceName = () => (getIsHuawei() ? HUAWEI_PUSH_KIT_SERVICE_NAME : FIREBASE_SERVICE_NAME);

async function register(token: string, platform: string, service_name: string): Promise<void> {
  const storage = getStorage();
  const isKnown = storage.general.getBoolean(Keys.IS_DEVICE_TOKEN_SENT);
  if (isKnown && storage.fcmToken === token) return;
  const { accessToken } = storage;
  const isStillHere = rememberPerson();
  try {
    await handleApi({
      url: '/employee_registration_tokens',
      method: 'POST',
      data: { registration_token: { token, platform, service_name } },
      isUnasked: true,
    });
  } catch {
    return;
  }
  // If the person has signed out meanwhile, the next user still has to be registered.
  if (!accessToken || !isStillHere()) return;
  storage.fcmToken = token;
  storage.general.set(Keys.IS_DEVICE_TOKEN_SENT, true);
}

let latest: { isStillHere: () => boolean; end: Promise<void> } | undefined;

/**
 * Sends the push token to the service, once for each token. After an error, the next start tries
 * again. Android reports a new token each time it is read, so a call waits for the one before.
 */
export async function callDeviceRegistrationTokenApi(
  ...registration: Parameters<typeof register>
): Promise<void> {
  const isStillHere = rememberPerson();
  const previous = latest?.isStillHere() ? latest.end : undefined;
  const run = async () => {
    if (previous) await previous;
    if (isStillHere()) await register(...registration);
  };
  latest = { isStillHere, end: run() };
  await latest.end;
}

export const submitFCMTokenToBackend = (token: string) =>
  callDeviceRegistrationTokenApi(token, 'android', FIREBASE_SERVICE_NAME);

/** Called at sign-out. */
export const deleteRegistrationToken = (token: string, service_name = getServiceName()) =>
  handleApi({
    url: `/employee_registration_tokens/${encodeURIComponent(token)}`,
    method: 'DELETE',
    data: { service_name },
    isFarewell: true,
  });

const settingAddress = (employeeId: number | string) =>
  `employees/${employeeId}/configurations/mobile_notification_settings`;

export const getMobileNotificationSetting = (employeeId: number | string) =>
  handleApi<{ data?: { employee_configuration?: { value?: boolean } } }>({
    url: settingAddress(employeeId),
    method: 'GET',
    isUnasked: true,
  });

export const updateMobileNotificationSetting = (employeeId: number | string, value: boolean) =>
  handleApi({
    url: settingAddress(employeeId),
    method: 'PUT',
    params: { 'employee_configuration[value]': value },
    isUnasked: true,
  });

/** Updates the service's setting if it differs from the notification permission on this device. */
export async function checkNotificationPermission(employeeId: number | string): Promise<void> {
  if (getIsHuawei()) return;
  const isGranted = (await push.getPermission()) === 'granted';
  const { data } = await getMobileNotificationSetting(employeeId);
  if (data?.employee_configuration?.value === isGranted) return;
  await updateMobileNotificationSetting(employeeId, isGranted);
}
