import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import { toastFailure } from '@/components/messages/toastFailure';
import { useInFlightLock } from '@/core/loading/useInFlightLock';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';
import type { OtpCodeHandle } from './OtpCodeInput';

const LENGTH = 6;
/** Of a code that was refused, until another one is typed. */
const REFUSAL = 'code-refusal';

export type CodeFormOptions = {
  /** Failing means that the code was refused: it is said, and the boxes are emptied. */
  onSubmit: (code: string) => Promise<unknown>;
  /** Has another code sent, or fails; absent where there is no other way than beginning anew. */
  onResend?: () => Promise<unknown>;
  /** Said when a new code can't be sent and the service gives no reason. */
  resendFailure?: string;
};

/** Takes a code from a message. Nothing is sent before the button is pressed. */
export function useCodeForm({ onSubmit, onResend, resendFailure = '' }: CodeFormOptions) {
  const { t } = useTranslation();
  const { isInFlight, run } = useInFlightLock();
  const input = useRef<OtpCodeHandle>(null);
  const [code, setCode] = useState('');
  // The screen opens because a code has just been sent.
  const [sentAt, setSentAt] = useState(() => dayjs().valueOf());
  const isComplete = code.length === LENGTH;

  const submit = () =>
    run(async () => {
      try {
        await onSubmit(code);
      } catch (failure) {
        toastFailure(failure, { title: t('communication.incorrect_otp'), id: REFUSAL });
        input.current?.clear();
      }
    });

  const resend = () =>
    run(async () => {
      try {
        await onResend?.();
        setSentAt(dayjs().valueOf());
        Toast.success({ description: t('communication.otp_sent') });
        input.current?.clear();
      } catch (failure) {
        toastFailure(failure, { title: resendFailure });
      }
    });

  return {
    boxes: {
      ref: input,
      length: LENGTH,
      autoFocus: true,
      onChangeText: (typed: string) => {
        if (typed) Toast.dismiss(REFUSAL);
        setCode(typed);
      },
      onSubmitEditing: isComplete ? submit : undefined,
    },
    isComplete,
    isBusy: isInFlight,
    sentAt,
    submit,
    resend,
  };
}
