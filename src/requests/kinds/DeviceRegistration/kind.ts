/*
 * Describes device registration as a request kind with details but no form.
 */
import type { RequestKindRecord } from '../RequestKindRecord';

export const deviceRegistration: RequestKindRecord = {
  form: null,
  details: { load: () => import('./DeviceRegistrationReqDetails'), isLoadedOnce: true, page: null },
};
