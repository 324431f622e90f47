/*
 * Holds the typed ID, decides when a fault in it is mentioned and sends it for another check. The
 * text starts with the ID in the footer, while the limit comes from the request or from a refused
 * check. The result ends in a toast or, if the service refused for the number of checks, in the
 * limit.
 */
import { useState } from 'react';
import { toastFailure } from '@/components/messages/toastFailure';
import { useSehaVerificationSubmit } from '@/data/requests/requestMutations';
import { parseSehaSubmitError } from '@/data/requests/seha/sehaApi';
import { isSehaIdValid, validateSehaId } from '@/data/requests/seha/sehaEligibility';
import { Toast } from '@/design-system/Toast/Toast';
import { useOpenRequest } from '../details/OpenRequestContext';
import { type SehaRateLimit, useSehaLimit } from './useSehaLimit';
import type { SehaVerificationModel, ShownBeneficiary } from './useSehaVerification';

/** State of the form in which the ID of a report is corrected and checked again. */
export function useSehaIdForm(
  { footer, employeeId, leaveRequestId }: SehaVerificationModel,
  beneficiary: ShownBeneficiary,
  recorded: SehaRateLimit | null | undefined,
) {
  const { sehaId = '' } = footer ?? {};
  const { details, requestParams, acceptOwn } = useOpenRequest();
  // Read on the first render only; a later change of the footer doesn't replace the text.
  const [text, setText] = useState(sehaId);
  const [isLeft, setIsLeft] = useState(false);
  const [hasTried, setHasTried] = useState(false);
  const { limit, setRefused } = useSehaLimit(recorded);
  const check = useSehaVerificationSubmit(
    requestParams,
    {
      onSuccess: ({ message }) => {
        acceptOwn();
        if (message) Toast.success({ description: message });
      },
      onError: (failure) => {
        const {
          rateLimited,
          retryAfter,
          message = failure.message,
        } = parseSehaSubmitError(failure);
        // Such a refusal gets no toast, as it becomes the form's `limit`.
        if (rateLimited) setRefused({ resetsAt: retryAfter });
        else toastFailure(Object.assign(failure, { message }));
      },
    },
    details,
  );

  const typed = text.trim();
  const fault = validateSehaId(typed, true);
  // The ID from the request isn't faulted before the field is left or a submit is tried.
  const isFaultSaid = isLeft || (typed !== '' && text !== sehaId);
  // Leaves out the text's fault and `submitIssue`, which `submit` tests itself.
  const canSubmit =
    !!employeeId &&
    !!leaveRequestId &&
    !limit &&
    !check.isBusy &&
    !beneficiary.isLoading &&
    !beneficiary.isRefreshing &&
    !beneficiary.failure;

  return {
    text,
    isEmpty: typed === '',
    isValid: isSehaIdValid(typed, true),
    fault: isFaultSaid ? fault : undefined,
    hasTried,
    limit,
    canSubmit,
    isSending: check.isPending,
    change: (changed: string) => {
      setText(changed);
      // Drops only a refusal; a limit recorded in the request remains.
      setRefused(undefined);
    },
    leave: () => setIsLeft(true),
    submit: () => {
      // Comes before the guard, so a blocked try still brings out the fault.
      setIsLeft(true);
      setHasTried(true);
      if (!canSubmit || fault || beneficiary.submitIssue) return;
      setRefused(undefined);
      void check.mutate({ employeeId, leaveRequestId, sehaId: typed });
    },
  };
}

export type SehaIdFormState = ReturnType<typeof useSehaIdForm>;
