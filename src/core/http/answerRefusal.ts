import { BuildConfig } from '../config/BuildConfig';
import { type BlockType, useDeviceBindingStore } from '../device/useDeviceBindingStore';
import { jLogger } from '../logging/jLogger';
import { navigationRef } from '../navigation/navigationRef';
import { isFormOpen } from '../navigation/openForms';
import { keepOpenDrafts } from '../session/drafts';
import { getStorage } from '../storage/getStorage';
import { type ApiFailure, DEVICE_BLOCK } from './ApiFailure';

/**
 * What the client does about some error responses. Passed in by the module that manages the
 * session.
 */
export type SessionHandlers = {
  /** The service no longer accepts `token`, with which the request was sent. */
  handleSessionExpired: (token: string | undefined) => Promise<void>;
  sayNotAuthorized: (text: string | undefined) => Promise<unknown>;
  sayPasswordExpired: (text: string | undefined) => Promise<unknown>;
};

const FORBIDDEN_LEFT_TO_CALLER = [
  '/attendance/geofencing_logs',
  '/finance/payroll_transaction_types',
  // The loan form requests the currency of the salary, which not everybody may read.
  'profile_tab=salary_and_financial',
];
const INVALID_LEFT_TO_CALLER = [
  '/employee_registration_tokens',
  '/company_subdomains',
  '/attendance/device_attestation_keys',
];

function isForbiddenLeftToCaller(url: string): boolean {
  const { SECRETS_URL } = BuildConfig;
  if (SECRETS_URL && url.startsWith(SECRETS_URL)) return true;
  return FORBIDDEN_LEFT_TO_CALLER.some((address) => url.includes(address));
}

async function handleForbiddenAccess(
  failure: ApiFailure,
  token: string | undefined,
  { sayNotAuthorized }: SessionHandlers,
): Promise<void> {
  const { url, fields } = failure;
  if (fields.required_change_password) {
    jLogger.debug('403 Error - Change password required');
    return;
  }
  jLogger.debug('403 Error - Not authorized:', fields.error);
  if (isForbiddenLeftToCaller(url)) return;
  failure.isSaid = true;
  await sayNotAuthorized(failure.message || undefined);
  // Stays on the screen when nobody is signed in, and when a form is open, whose input would be
  // lost.
  if (token && !isFormOpen()) navigationRef.navigate('HomeScreen');
}

async function handleValidationError(
  failure: ApiFailure,
  { sayPasswordExpired }: SessionHandlers,
): Promise<void> {
  const { errors, message, error } = failure.fields;
  if (errors || message) return;
  jLogger.debug('422 Validation error:', error);
  failure.isSaid = true;
  await sayPasswordExpired(failure.message || undefined);
}

function blockDevice({ fields }: ApiFailure, token: string | undefined): void {
  // A late response to a request of the previous user says nothing about the current one.
  if (token !== getStorage().accessToken) return;
  // The block closes all screens. Once it is lifted, open forms are restored from their drafts.
  keepOpenDrafts();
  const deviceBinding = useDeviceBindingStore.getState();
  deviceBinding.setDeviceBindingSheet({
    show: true,
    blockScope: 'blockAppUsage',
    blockType: fields.block_type as BlockType | undefined,
  });
  deviceBinding.setRequestBlocked(true);
}

/**
 * Handles error responses that concern the whole client: an expired session, a missing permission
 * or an expired password. `url` is compared as the caller passed it.
 */
export async function answerRefusal(
  failure: ApiFailure,
  token: string | undefined,
  handlers: SessionHandlers,
): Promise<void> {
  const { status, url, fields } = failure;
  if (status === 401) {
    const isDeviceBlocked = fields.error === DEVICE_BLOCK;
    const { accessToken = token } = getStorage();
    // When the session ends or the device is blocked, another screen says so, and the caller must
    // not show this failure too. If the token was only renewed meanwhile, the session continues and
    // the caller shows the failure.
    failure.isSaid = isDeviceBlocked || (token !== undefined && token === accessToken);
    if (isDeviceBlocked) blockDevice(failure, token);
    else await handlers.handleSessionExpired(token);
  } else if (status === 403) {
    await handleForbiddenAccess(failure, token, handlers);
  } else if (status === 422 && !INVALID_LEFT_TO_CALLER.includes(url)) {
    await handleValidationError(failure, handlers);
  }
}
