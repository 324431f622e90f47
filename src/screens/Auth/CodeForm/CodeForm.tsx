/*
 * Lays out a heading, a description, the code boxes, an optional resend row and a button around
 * the state of `useCodeForm`. The texts and the box style are used here, and the remaining props
 * go to the hook as its options. The hook gives back the props of the boxes, the state of the work
 * and the handlers for sending and resending.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import {
  OtpCodeInput,
  type OtpCodeInputProps,
} from '@/components/fields/OtpCodeInput/OtpCodeInput';
import { type CodeFormOptions, useCodeForm } from '@/components/fields/OtpCodeInput/useCodeForm';
import { KeyboardDismisser } from '@/components/frames/KeyboardDismisser/KeyboardDismisser';
import { Button } from '@/design-system/Button/Button';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { AuthHeading } from '../AuthHeading';
import { ResendCode } from '../ResendCode/ResendCode';

type Props = CodeFormOptions & {
  title: string;
  /**
   * A node rather than a string, so that a part of the sentence can have its own style, as in what
   * `SentTo` renders.
   */
  description: ReactNode;
  submitText: string;
  boxStyle?: OtpCodeInputProps['inputStyle'];
};

/** The content of all screens that ask for a code. */
export function CodeForm({ title, description, submitText, boxStyle, ...options }: Props) {
  // `onResend` has a second use below: without it the resend row is left out, as on `OTPScreen`.
  // The button needs a complete code and no running work.
  const { boxes, isComplete, isBusy, sentAt, submit, resend } = useCodeForm(options);
  return (
    <KeyboardDismisser style={layoutSharedStyles.pt24}>
      <AuthHeading>{title}</AuthHeading>
      <Typography appearance="secondary" style={layoutSharedStyles.mt8}>
        {description}
      </Typography>
      <View style={layoutSharedStyles.mt32}>
        <OtpCodeInput {...boxes} accessibilityLabel={title} inputStyle={boxStyle} />
      </View>
      {options.onResend ? (
        <View style={layoutSharedStyles.mt24}>
          <ResendCode sentAt={sentAt} isBusy={isBusy} onPress={resend} />
        </View>
      ) : null}
      <Button
        text={submitText}
        loading={isBusy}
        disabled={!isComplete || isBusy}
        onPress={submit}
        style={layoutSharedStyles.mt32}
      />
    </KeyboardDismisser>
  );
}
