import type { RemoteSettings } from './contract';
import { RemoteValues } from './RemoteValues';

const values = new RemoteValues();

/** The settings' service needs its maker's native part, which this client does not carry: the defaults hold. */
export const remoteSettings: RemoteSettings = {
  setDefaults: values.setDefaults,
  setFetchSettings: async () => undefined,
  fetchAndActivate: () => Promise.reject(new Error('Remote settings are not available')),
  getValue: values.getValue,
  onUpdate: () => () => undefined,
};
