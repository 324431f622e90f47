import { AppModal } from '@/components/sheets/AppModal/AppModal';
import { useVisits } from '@/core/query/visits';
import { type PunchRestriction, RestrictionConfigEnum } from '@/data/punch/PunchRestriction';
import { isOpenShift } from '../start/attendanceDay';
import { FixedShiftPunchInOutModal } from './FixedShiftPunchInOutModal';
import { LocationFetchErrorModal } from './LocationFetchErrorModal';
import { OpenShiftPunchInOutModal } from './OpenShiftPunchInOutModal';
import { PunchBlockedNotice } from './PunchBlockedNotice';
import { PunchDoneModal } from './PunchDoneModal';
import { PunchNoticeSheet } from './PunchNoticeSheet';
import type { usePunchFlow } from './usePunchFlow';

type Props = {
  flow: ReturnType<typeof usePunchFlow>;
  restriction: PunchRestriction | undefined;
  onOpenRequests: () => void;
};

/** All dialogs and messages of a punch on home. */
export function PunchModalManager({ flow, restriction, onOpenRequests }: Props) {
  const { view, kind, punchLoading, isAwaited, punch, close } = flow;
  const day = restriction?.shift_records[0];
  const isForbidden =
    restriction?.punch_restriction_config?.key === RestrictionConfigEnum.NOT_ALLOWED;
  const PunchModal = isOpenShift(day) ? OpenShiftPunchInOutModal : FixedShiftPunchInOutModal;
  const visits = useVisits();
  const closePunch = () => close('punch');
  return (
    <>
      <AppModal isVisible={view === 'punch'} onClose={closePunch}>
        {isForbidden ? (
          <PunchBlockedNotice onClose={closePunch} />
        ) : (
          <PunchModal
            // The dialog reads the time when it mounts, so each visit mounts a new one.
            key={visits}
            day={day}
            punchLoading={punchLoading || isAwaited}
            onPunchRequest={(requested, isOffered) => void punch(isOffered, requested)}
            onOpenRequests={onOpenRequests}
            onClose={closePunch}
          />
        )}
      </AppModal>
      <PunchDoneModal
        isVisible={view === 'done'}
        kind={kind}
        onClose={() => close('done')}
        onOpenRequests={onOpenRequests}
      />
      <PunchNoticeSheet
        notice="fakeGps"
        isVisible={view === 'fakeGps'}
        onClose={() => close('fakeGps')}
      />
      <PunchNoticeSheet
        notice="outOfRange"
        isVisible={view === 'outOfRange'}
        onClose={() => close('outOfRange')}
      />
      <LocationFetchErrorModal
        isVisible={view === 'locationError'}
        onClose={() => close('locationError')}
      />
    </>
  );
}
