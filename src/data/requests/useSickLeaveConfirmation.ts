import { useState } from 'react';
import type { RequestDetails } from './RequestDetails';

type Settings = {
  requestDetails: SickLeave | null | undefined;
  /** They say their failures themselves. `archive`: the balance stays as it is. */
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
 * Some sick leaves move the sick-leave year: then the approver says first what happens to the
 * balances, on a sheet that this drives.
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
    /** `bypass`: in the place of the one who should approve. */
    openSickLeaveModal: (bypass = false) => {
      setIsBypass(bypass);
      setIsShown(true);
    },
    handleApprove: choose(() => decide(false)),
    handleArchive: choose(() => decide(true)),
    handleCancel: choose(cancel),
  };
}
