import type { ReactNode } from 'react';
import { MaintenanceScreen } from './MaintenanceScreen';
import { useMaintenance } from './maintenance';

/** Shows the maintenance screen instead of the client while the service is in maintenance. */
export function AppSafetyProvider({ children }: { children: ReactNode }) {
  const isInMaintenance = useMaintenance(({ isOn }) => isOn);
  return isInMaintenance ? <MaintenanceScreen /> : children;
}
