import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { getBooleanConfig } from '@/core/config/remoteConfig';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { signIn } from '@/data/session/signInActions';
import { useTranslation } from '@/i18n/useTranslation';
import { normalizeSaudiPhone, validateLoginInput } from '@/utils/loginIdentifiers';
import { CodeForm } from '../CodeForm/CodeForm';

/** The second factor after the password. */
export default function OTPScreen({ route }: ScreenProps<'OTPScreen'>) {
  const { login, password, company_name } = route.params;
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { isPhoneNumber } = validateLoginInput(login, getBooleanConfig('is_phone_login_enabled'));

  return (
    <ScreenLayout topBarLabel={t('back')}>
      <CodeForm
        title={t('otp_code')}
        description={t(
          isPhoneNumber ? 'phone_message_has_otp_code' : 'an_email_message_has_otp_code',
        )}
        submitText={t('send')}
        // A refusal is said by the session itself, and the code stays.
        onSubmit={(otp_code) =>
          dispatch(
            signIn({
              login: normalizeSaudiPhone(login) ?? login,
              password,
              slug: company_name,
              type: 'android',
              otp_code,
            }),
          )
        }
      />
    </ScreenLayout>
  );
}
