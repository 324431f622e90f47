import { useState } from 'react';
import { toastFailure } from '@/components/messages/toastFailure';
import { useSehaIdMutation } from '@/data/requests/requestMutations';
import type { SehaShowRequest } from '@/data/requests/seha/parseSehaShowRequest';
import { getSehaLimit } from '@/data/requests/seha/sehaApi';
import { validateSehaId } from '@/data/requests/seha/sehaEligibility';
import { Toast } from '@/design-system/Toast/Toast';
import { useOpenRequest } from '../details/OpenRequestContext';
import { useSehaLimit } from './useSehaLimit';
import type { ShownBeneficiary } from './useSehaVerification';

/** The ID of a report, as somebody corrects it and sends it to be checked. */
export function useSehaIdForm(
  { employeeId, leaveRequestId, sehaId = '', limit: recorded }: SehaShowRequest,
  beneficiary: ShownBeneficiary,
) {
  const { details, requestParams } = useOpenRequest();
  const [text, setText] = useState(sehaId);
  const [isLeft, setIsLeft] = useState(false);
  const [hasTried, setHasTried] = useState(false);
  const { limit, setRefused } = useSehaLimit(recorded);
  const check = useSehaIdMutation(requestParams, details, {
    onSuccess: ({ message }) => {
      if (message) Toast.success({ title: message });
    },
    onError: (failure) => {
      const refused = getSehaLimit(failure);
      if (refused) setRefused(refused);
      else toastFailure(failure);
    },
  });

  const typed = text.trim();
  const fault = validateSehaId(typed, true);
  const isFaultSaid = isLeft || (typed !== '' && text !== sehaId);
  const canSubmit =
    !!employeeId &&
    !!leaveRequestId &&
    !limit &&
    !check.isBusy &&
    !beneficiary.isLoading &&
    !beneficiary.isRefreshing;

  return {
    text,
    isEmpty: typed === '',
    isValid: !fault,
    fault: isFaultSaid ? fault : undefined,
    hasTried,
    limit,
    canSubmit,
    isSending: check.isPending,
    change: (changed: string) => {
      setText(changed);
      setRefused(undefined);
    },
    leave: () => setIsLeft(true),
    submit: () => {
      setIsLeft(true);
      setHasTried(true);
      if (!canSubmit || fault || beneficiary.issue) return;
      setRefused(undefined);
      void check.mutate({ employeeId, leaveRequestId, sehaId: typed });
    },
  };
}

export type SehaIdFormState = ReturnType<typeof useSehaIdForm>;
