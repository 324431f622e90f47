import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import { toastFailure } from '@/components/messages/toastFailure';
import { ApiFailure } from '@/core/http/ApiFailure';
import { useInFlightLock } from '@/core/loading/useInFlightLock';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';
import type { OtpCodeHandle } from './OtpCodeInput';

const LENGTH = 6;
/**
 * Id of the toast that says that the code was refused. It is dismissed when another code is typed.
 */
const REFUSAL = 'code-refusal';

export type CodeFormOptions = {
  /**
   * Must reject with the `ApiFailure` if the code is refused: a toast says so, and the boxes are
   * emptied.
   */
  onSubmit: (code: string) => Promise<unknown>;
  /**
   * Requests another code, and rejects on failure. Absent if the user has to start the whole
   * process again.
   */
  onResend?: () => Promise<unknown>;
  /** Title of the toast when no new code could be sent. */
  resendFailure?: string;
};

/**
 * State of a form for a code from a message. A complete code isn't sent by itself: the user submits
 * it.
 */
export function useCodeForm({ onSubmit, onResend, resendFailure = '' }: CodeFormOptions) {
  const { t } = useTranslation();
  const { isInFlight, run } = useInFlightLock();
  const input = useRef<OtpCodeHandle>(null);
  const [code, setCode] = useState('');
  // The first code was sent just before the screen opened.
  const [sentAt, setSentAt] = useState(() => dayjs().valueOf());
  const isComplete = code.length === LENGTH;

  const submit = () =>
    run(async () => {
      Toast.dismiss(REFUSAL);
      try {
        await onSubmit(code);
      } catch (failure) {
        // Without a response, the code may be right and can be sent again.
        const isRefused = failure instanceof ApiFailure && !failure.isUnsure && !failure.isUnsent;
        const title = isRefused ? t('communication.incorrect_otp') : undefined;
        toastFailure(failure, { ...(title && { title }), id: REFUSAL });
        if (isRefused) input.current?.clear();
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
