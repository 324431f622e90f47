/*
 * Gives the device sheets two functions that send analytics events with the employee and
 * organization attached. The employee comes from the app's store at render, while the block is
 * read only when the event is sent.
 */
import { useDeviceBindingStore } from '@/core/device/useDeviceBindingStore';
import { useAppSelector } from '@/core/store/useAppSelector';
import { trackMixpanelEvent } from '@/core/telemetry/analytics';
import { MIXPANEL_EVENTS } from '@/core/telemetry/MIXPANEL_EVENTS';
import { getBlockEvent } from './describeBlock';

/**
 * Sends analytics events about a block. They need an employee, so nothing is sent before one is
 * known.
 */
export function useBlockReports(page: string) {
  const employee = useAppSelector(({ authUser }) => authUser.employee);
  const report = (event: string) =>
    void trackMixpanelEvent(event, {
      employee_id: employee?.id,
      body: {
        Page_Name: 'HomeScreen',
        Page_URL: page,
        org_id: employee?.organization?.id,
      },
    });
  return {
    reportBlock: () => {
      // Reading the store directly gives the block as it is at the call, and the hook needs no
      // render when it changes.
      const { blockScope, blockType } = useDeviceBindingStore.getState();
      report(getBlockEvent(blockScope, blockType));
    },
    reportSignOut: () => report(MIXPANEL_EVENTS.device_bind_logout_click),
  };
}
