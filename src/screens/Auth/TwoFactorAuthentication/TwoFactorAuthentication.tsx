/*
 * Puts the shared code form into the login layout and connects it to the lookup hook, which gets
 * the route parameters and handles both submitting and resending. The screen adds the look of the
 * code boxes, built from the theme so that they match the outlined text inputs.
 */
import { StyleSheet } from 'react-native';
import { toastFailure } from '@/components/messages/toastFailure';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useLookupCode } from '@/data/session/signIn/useLookupCode';
import { useBaseThemedStyles } from '@/design-system/styles/useBaseThemedStyles';
import { useTypographyVariantStyles } from '@/design-system/Typography/useTypographyVariantStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { CodeForm } from '../CodeForm/CodeForm';
import { SentTo } from '../CodeForm/SentTo';
import { LoginLayout } from '../LoginLayout';

/**
 * The styles depend on the theme's colours and dimensions, so they come from a hook and not from a
 * constant.
 */
const useBoxStyles = () =>
  useBaseThemedStyles('TwoFactorAuthentication', ({ colors, dimensions }) => {
    // The height of a medium input serves as width too, which makes each box square.
    const { height, borderRadiusOutlined, borderWidthOutlined } = dimensions.comp.input.m;
    return StyleSheet.create({
      box: {
        width: height,
        height,
        borderRadius: borderRadiusOutlined,
        borderWidth: borderWidthOutlined,
        borderColor: colors.comp.input.outlined.border.default,
        color: colors.sys.text.primary,
      },
    });
  });

/** Asks for a code before the service lists the companies of a login. */
export default function TwoFactorAuthentication({ route }: ScreenProps<'TwoFactorAuthentication'>) {
  const { t } = useTranslation();
  const { box } = useBoxStyles().themedStyles;
  const bodyMedium = useTypographyVariantStyles().themedStyles.bodyMedium;
  const { handleSubmitOtp, resendOTP } = useLookupCode(route.params, toastFailure);

  // `box` stands after the text style in `boxStyle`, so its colour wins where both set one.
  return (
    <LoginLayout label={t('label.log_in')} hideHelpButton>
      <CodeForm
        title={t('label.enter_verification_code')}
        description={<SentTo loginId={route.params.loginId} />}
        boxStyle={[bodyMedium, box]}
        submitText={t('label.continue')}
        onSubmit={handleSubmitOtp}
        onResend={resendOTP}
        resendFailure={t('label.404_title')}
      />
    </LoginLayout>
  );
}
