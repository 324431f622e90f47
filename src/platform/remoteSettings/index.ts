import type { RemoteSettings } from './contract';
import { RemoteValues } from './RemoteValues';

const values = new RemoteValues();

/**
 * The remote settings need their vendor's native SDK, which the client doesn't include, so the
 * defaults apply.
 */
export const remoteSettings: RemoteSettings = {
  setDefaults: values.setDefaults,
  setFetchSettings: async () => undefined,
  fetchAndActivate: () => Promise.reject(new Error('Remote settings are not available')),
  getValue: values.getValue,
  onUpdate: () => () => undefined,
};
