import { useState } from 'react';
import type { RequestDetails } from './RequestDetails';

type Settings = {
  requestDetails: SickLeave | null | undefined;
  /** These functions show their failures themselves. With `archive`, the balance doesn't change. */
  approve: (archive: boolean) => void;
  bypassApproval: (archive: boolean) => void;
  cancel: () => void;
};

type SickLeave = Pick<RequestDetails, 'leave_type'> & {
  update_employee_leave_required?: boolean;
  archive_or_update_employee_leave_required?: boolean;
};

function getNeedsSickLeaveConfirmation(leave: SickLeave | null | undefined): boolean {
  const type = leave?.leave_type;
  return (
    typeof type === 'object' &&
    type?.leave_type === 'sick' &&
    Boolean(
      leave?.update_employee_leave_required || leave?.archive_or_update_employee_leave_required,
    )
  );
}

/**
 * State and actions of the sheet for sick leaves that would change the sick-leave year. In it, the
 * approver first decides what happens to the balances.
 */
export function useSickLeaveConfirmation(settings: Settings) {
  const { requestDetails, approve, bypassApproval, cancel } = settings;
  const [isShown, setIsShown] = useState(false);
  const [isBypass, setIsBypass] = useState(false);

  const choose = (act: () => void) => () => {
    setIsShown(false);
    act();
  };
  const decide = isBypass ? bypassApproval : approve;

  return {
    shouldShowSickConfirmation: getNeedsSickLeaveConfirmation(requestDetails),
    showSickConfirmationSheet: isShown,
    setShowSickConfirmationSheet: setIsShown,
    /** `bypass`: approves in place of the assigned approver. */
    openSickLeaveModal: (bypass = false) => {
      setIsBypass(bypass);
      setIsShown(true);
    },
    handleApprove: choose(() => decide(false)),
    handleArchive: choose(() => decide(true)),
    handleCancel: choose(cancel),
  };
}
