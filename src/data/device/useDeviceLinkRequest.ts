import { useEffect, useRef } from 'react';
import { sayFailure } from '@/core/http/sayFailure';
import { jLogger } from '@/core/logging/jLogger';
import { useAppSelector } from '@/core/store/useAppSelector';
import { useDeviceRegistrationRequest } from './useDeviceRegistrationRequest';

export type ConfirmationProps = {
  visible: boolean;
  /** Called once, with `true` only when the service has accepted the request. */
  onClose: (isAccepted: boolean) => void;
};

/** State and actions of the sheet that confirms a request to link this device. */
export function useDeviceLinkRequest({ visible, onClose }: ConfirmationProps) {
  const employeeId = useAppSelector(({ authUser }) => authUser.employee?.id);
  /**
   * A press on a button closes the sheet, and the sheet then reports its dismissal too. Only the
   * first call counts.
   */
  const hasReported = useRef(false);
  useEffect(() => {
    if (visible) hasReported.current = false;
  }, [visible]);

  function report(isAccepted: boolean) {
    if (!hasReported.current) onClose(isAccepted);
    hasReported.current = true;
  }

  const { mutate, isBusy } = useDeviceRegistrationRequest(employeeId ?? 0, {
    onSuccess: () => report(true),
    onError: (failure) => {
      jLogger.error(failure, 'Error in device registration request');
      sayFailure(failure);
      report(false);
    },
  });

  return {
    isBusy,
    submit: () => {
      if (employeeId) void mutate();
    },
    /** Ignored while the request is being sent: `onClose` is called with its result instead. */
    cancel: () => {
      if (!isBusy) report(false);
    },
  };
}
