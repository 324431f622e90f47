import dayjs from 'dayjs';
import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import { type OtpCodeHandle, OtpCodeInput } from '@/components/fields/OtpCodeInput/OtpCodeInput';
import { toastFailure } from '@/components/messages/toastFailure';
import { Button } from '@/design-system/Button/Button';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { KeyboardDismisser } from '../KeyboardDismisser';
import { ResendCode } from '../ResendCode/ResendCode';
import { saySuccess } from '../saySuccess';
import { useInFlightLock } from '../useInFlightLock';

const LENGTH = 6;

type Props = {
  title: string;
  description: ReactNode;
  submitText: string;
  /** Failing means that the code was refused: it is said, and the boxes are emptied. */
  onSubmit: (code: string) => Promise<unknown>;
  /** Has another code sent, or fails; absent where there is no other way than beginning anew. */
  onResend?: () => Promise<unknown>;
  /** Said when a new code can't be sent and the service gives no reason. */
  resendFailure?: string;
};

/** Takes a code from a message. Nothing is sent before the button is pressed. */
export function CodeForm({
  title,
  description,
  submitText,
  onSubmit,
  onResend,
  resendFailure = '',
}: Props) {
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
        toastFailure(failure, { title: t('communication.incorrect_otp') });
        input.current?.clear();
      }
    });

  const resend = () =>
    run(async () => {
      try {
        await onResend?.();
        setSentAt(dayjs().valueOf());
        saySuccess(t('communication.otp_sent'));
        input.current?.clear();
      } catch (failure) {
        toastFailure(failure, { title: resendFailure });
      }
    });

  return (
    <KeyboardDismisser style={layoutSharedStyles.pt24}>
      <Typography variant="headlineSmall">{title}</Typography>
      <Typography appearance="secondary" style={layoutSharedStyles.mt8}>
        {description}
      </Typography>
      <View style={layoutSharedStyles.mt32}>
        <OtpCodeInput
          ref={input}
          length={LENGTH}
          autoFocus
          accessibilityLabel={title}
          onChangeText={setCode}
          onSubmitEditing={isComplete ? submit : undefined}
        />
      </View>
      {onResend ? (
        <View style={layoutSharedStyles.mt24}>
          <ResendCode sentAt={sentAt} isBusy={isInFlight} onPress={resend} />
        </View>
      ) : null}
      <Button
        text={submitText}
        loading={isInFlight}
        disabled={!isComplete || isInFlight}
        onPress={submit}
        style={layoutSharedStyles.mt32}
      />
    </KeyboardDismisser>
  );
}
