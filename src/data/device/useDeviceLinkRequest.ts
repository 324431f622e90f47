import { useEffect, useRef } from 'react';
import { sayFailure } from '@/core/http/sayFailure';
import { jLogger } from '@/core/logging/jLogger';
import { useAppSelector } from '@/core/store/useAppSelector';
import { useDeviceRegistrationRequest } from './useDeviceRegistrationRequest';

export type ConfirmationProps = {
  visible: boolean;
  /** Hears once how it ended: true only after an accepted request. */
  onClose: (isAccepted: boolean) => void;
};

/** For the sheet that confirms a request to link this device. */
export function useDeviceLinkRequest({ visible, onClose }: ConfirmationProps) {
  const employeeId = useAppSelector(({ authUser }) => authUser.employee?.id);
  /** A button closes the sheet, and its dismissal follows: only the first is reported. */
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
    /** Ignored while the request is being sent: its outcome is reported instead. */
    cancel: () => {
      if (!isBusy) report(false);
    },
  };
}
