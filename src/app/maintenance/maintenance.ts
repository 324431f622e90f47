import { create } from 'zustand';
import { getBooleanConfig, initRemoteConfig } from '@/core/config/remoteConfig';

const read = () => ({ isOn: getBooleanConfig('MAINTENANCE_MODE') });

/**
 * Whether the service is in maintenance, according to the remote settings that were fetched last.
 */
export const useMaintenance = create(read);

export function updateMaintenance(): boolean {
  useMaintenance.setState(read());
  return useMaintenance.getState().isOn;
}

/** Fetches the remote settings with `maxAge: 0`, because cached ones wouldn't show the change. */
export async function askForMaintenance(): Promise<void> {
  await initRemoteConfig({ maxAge: 0 });
  updateMaintenance();
}
