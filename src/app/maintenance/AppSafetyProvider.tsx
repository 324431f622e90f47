import type { ReactNode } from 'react';
import { MaintenanceScreen } from './MaintenanceScreen';
import { useMaintenance } from './maintenance';

/** Draws the client, or why nobody can use it now. */
export function AppSafetyProvider({ children }: { children: ReactNode }) {
  const isInMaintenance = useMaintenance(({ isOn }) => isOn);
  return isInMaintenance ? <MaintenanceScreen /> : children;
}
