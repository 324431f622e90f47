import { useState } from 'react';
import type { AttendanceShiftRecord } from '@/data/attendance/AttendanceRecordsData';
import { NewRequestModal } from './NewRequestModal';
import { ShiftRulesModal } from './ShiftRules/ShiftRulesModal';
import { type RequestTarget, useAttendanceRequests } from './useAttendanceRequests';

/** The actions on a day: showing the rules of a shift and filing a request. */
export function useDayActions(employeeId: number) {
  const requests = useAttendanceRequests(employeeId);
  const [openSheet, setOpenSheet] = useState<'requests' | 'rules'>();
  // Not cleared on close, because the sheets still show them while they slide out.
  const [target, setTarget] = useState<RequestTarget>();
  const [shift, setShift] = useState<AttendanceShiftRecord>();
  const close = () => setOpenSheet(undefined);

  const actions = {
    onNewRequest: (day: RequestTarget) => {
      setTarget(day);
      setOpenSheet('requests');
    },
    onShowRules: (chosen: AttendanceShiftRecord) => {
      setShift(chosen);
      setOpenSheet('rules');
    },
  };
  const overlays = (
    <>
      <NewRequestModal
        showRequests={openSheet === 'requests'}
        missing={requests.missing}
        requestTypes={target ? requests.getKinds(target) : []}
        onClose={close}
        onPressRequest={(kind) => {
          close();
          if (target) requests.openForm(kind, target);
        }}
      />
      <ShiftRulesModal showShiftRule={openSheet === 'rules'} shift={shift} onClose={close} />
    </>
  );
  return { actions, overlays };
}
