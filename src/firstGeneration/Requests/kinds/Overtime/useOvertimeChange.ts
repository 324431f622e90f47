import { useEffect, useEffectEvent, useState } from 'react';
import { toastFailure } from '@/components/messages/toastFailure';
import { getRequestSource } from '@/data/requests/getRequestSource';
import type { OvertimeFacts } from '@/data/requests/overtime/OvertimeFacts';
import type { OvertimeChange } from '@/data/requests/overtimeApi';
import { useOvertimeCompensationUpdateMutation } from '@/data/requests/requestMutations';
import { useOvertimeEditPermissions } from '@/data/requests/rights/overtimeEditPermissions';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';
import { useOpenRequest } from '@/requests/details/OpenRequestContext';

/** Milliseconds without typing after which the rate is sent. */
const PATIENCE = 1000;

/** The typed rate as the service accepts it: "2." becomes "2". Undefined if it isn't a number. */
function toNumberText(typed: string): string | undefined {
  const text = typed.replace(/\.$/, '');
  return text === '' || Number.isNaN(Number(text)) ? undefined : text;
}

/**
 * Changes of the compensation and the hourly rate by an approver. Call it in a component that stays
 * mounted when the tab changes: a typed rate is sent after a pause, and before an approval on the
 * other tab.
 */
export function useOvertimeChange() {
  const { t } = useTranslation();
  const { details, requestParams, employeeId, unsentChange, acceptOwn } = useOpenRequest();
  const { canChangeRate } = useOvertimeEditPermissions(details);
  const [isRateOpen, setIsRateOpen] = useState(false);
  const [typed, setTyped] = useState<string | null>(null);
  const [taken, setTaken] = useState<OvertimeChange['hourRate']>();
  const { mutate, isBusy } = useOvertimeCompensationUpdateMutation(
    requestParams,
    {
      onSuccess: (_answer, { hourRate }) => {
        acceptOwn();
        // After a change of the rate, the typed text stays, because the approver may still be
        // typing.
        setTaken(hourRate);
        // Each kind of compensation has a rate of its own.
        if (!hourRate) setTyped(null);
      },
      onError: (failure) => {
        // Resets the field, so that a rate that was not saved doesn't look saved.
        setTyped(null);
        toastFailure(failure);
      },
    },
    details,
  );
  const asked = { requestId: requestParams.request_id, employeeId };

  const sendRate = useEffectEvent(async (hourRate: string) => {
    const { status } = await mutate({ ...asked, hourRate });
    return status === 'taken';
  });
  /** Stops an approval while the field has no valid rate: it would approve the old one. */
  const refuseRate = useEffectEvent(async () => {
    setTyped(null);
    Toast.danger({ title: t('hourly_rate'), description: t('Must_be_a_number') });
    return false;
  });

  const rate = typed === null ? undefined : toNumberText(typed);
  // A rate that was sent gives way to another one that the service holds by now.
  const stored = getRequestSource<OvertimeFacts>(details).hour_rate;
  const [known, setKnown] = useState(stored);
  if (stored !== known) {
    setKnown(stored);
    if (rate !== undefined && rate === taken && Number(stored) !== Number(rate)) {
      setTyped(null);
      setTaken(undefined);
    }
  }
  const isWaiting = canChangeRate && !isBusy && typed !== null && (!rate || rate !== taken);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = rate ? setTimeout(() => void sendRate(rate), PATIENCE) : undefined;
    unsentChange.current = () => (rate ? sendRate(rate) : refuseRate());
    return () => {
      clearTimeout(timer);
      unsentChange.current = undefined;
    };
  }, [isWaiting, rate, unsentChange]);

  return {
    isBusy,
    choose: (approvedCompensation: string) => void mutate({ ...asked, approvedCompensation }),
    rate: {
      typed,
      onChange: setTyped,
      isOpen: isRateOpen && canChangeRate,
      open: () => setIsRateOpen(true),
      canChange: canChangeRate,
    },
  };
}
