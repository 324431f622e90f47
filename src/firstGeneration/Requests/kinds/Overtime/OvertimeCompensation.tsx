import { useEffect, useEffectEvent, useState } from 'react';
import { toastFailure } from '@/components/messages/toastFailure';
import type { OvertimeFacts } from '@/data/requests/overtime/OvertimeFacts';
import { useOvertimeCompensationUpdateMutation } from '@/data/requests/requestMutations';
import { useOvertimeEditPermissions } from '@/data/requests/rights/overtimeEditPermissions';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useOpenRequest } from '@/requests/details/OpenRequestContext';
import { CompensationFields } from '@/requests/kinds/Overtime/CompensationFields';
import type { Compensation } from '@/requests/kinds/Overtime/OvertimeValues';
import { isRate } from '@/requests/kinds/Overtime/readRate';
import { useOffers } from '@/requests/kinds/Overtime/useOffers';
import { getFacts } from '../getFacts';

/** A rate is sent when nobody has typed for this long. */
const PATIENCE = 1000;

/** How overtime is made up for. Who decides about it may change that on the spot. */
export function OvertimeCompensation() {
  const { details, requestParams } = useOpenRequest();
  const overtime = getFacts<OvertimeFacts>(details);
  const { canChangeRate } = useOvertimeEditPermissions(details);
  const isSuperAdmin = useCurrentUser((user) => user?.is_super_admin) === true;
  const canChoose = isSuperAdmin && details.status === 'pending' && !details.view_only;
  const employeeId = Number(requestParams.employee_id);
  const { offers } = useOffers({ employeeId, request: details });
  const [rate, setRate] = useState<string | null>(null);
  const change = useOvertimeCompensationUpdateMutation(
    requestParams,
    {
      onSuccess: () => setRate(null),
      onError: (failure) => {
        // What isn't kept must not look as if it were.
        setRate(null);
        toastFailure(failure);
      },
    },
    details,
  );
  const asked = { requestId: requestParams.request_id, employeeId };

  const sendRate = useEffectEvent((hourRate: string) => void change.mutate({ ...asked, hourRate }));
  useEffect(() => {
    if (!rate || !isRate(rate)) return;
    const timer = setTimeout(() => sendRate(rate), PATIENCE);
    return () => clearTimeout(timer);
  }, [rate]);

  const handleSelectCompensation = (approvedCompensation: Compensation) =>
    void change.mutate({ ...asked, approvedCompensation });

  const { approved_compensation, compensation } = overtime;
  const chosen = (approved_compensation || compensation || '') as Compensation;
  return (
    <CompensationFields
      overtime={{ compensation: chosen, rate, days: [] }}
      offers={offers}
      isChoiceDisabled={!canChoose || change.isBusy}
      preferred={compensation}
      isPreferenceKept={canChoose && chosen === compensation}
      onChoose={handleSelectCompensation}
      setRate={setRate}
      canEditRate={canChangeRate}
      reward={{ ...overtime, currency: details.employee?.currency }}
      isAwaited={false}
    />
  );
}
