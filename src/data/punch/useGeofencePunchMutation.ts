import { useMutation, useQueryClient } from '@tanstack/react-query';
import { apiPost } from '@/core/http/handleApi';
import { jLogger } from '@/core/logging/jLogger';
import { QueryKeys } from '@/core/query/QueryKeys';

/** One punch, or the start or end of a break, as the service takes it. */
export type GeofencingLogBody = {
  device_brand: string;
  device_identifier: string;
  device_version: string;
  /** The employee's code. */
  employee_identifier: string;
  /** The organisation's id. */
  identifier: number;
  latitude: string;
  /** The permitted place; 0 when the punch is made at none. */
  location_id: number | string;
  longitude: string;
  operating_system: 'android';
  os_version: string;
  platform: 'android' | 'huawei';
  serial_number: string;
  timestamp: number;
  /** Seconds from UTC; left out without a place. */
  timezone?: number;
  /** Left out for punches. */
  log_type?: 'break_start' | 'break_end';
};

export function useGeofencePunchMutation() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationKey: ['attendance', 'punch', 'log'],
    mutationFn: (body: GeofencingLogBody) => apiPost('/attendance/geofencing_logs', body),
    onError: (failure) => jLogger.error(failure, 'Geofence punch error'),
    // A punch whose answer got lost may have been recorded. Nobody waits here for the new state.
    onSettled: () => {
      void queryClient.invalidateQueries({ queryKey: QueryKeys.location.punchRestriction() });
    },
  });
}
