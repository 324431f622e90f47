import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getAssociatedCompaniesUsingEmail } from '@/data/session/companyActions';
import { useTranslation } from '@/i18n/useTranslation';
import { AuthToast } from '../AuthToast';
import { CodeForm } from '../CodeForm/CodeForm';
import { SentTo } from '../CodeForm/SentTo';
import { LoginLayout } from '../LoginLayout';
import { getLive, isPhoneLogin, nameLogin } from '../lookup';
import { useOpenCompany } from '../useOpenCompany';

/** The code that proves whose companies are asked about. */
export default function TwoFactorAuthentication({ route }: ScreenProps<'TwoFactorAuthentication'>) {
  const { loginId, isPhoneLoginEnabled } = route.params;
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAuthNavigation();
  const openCompany = useOpenCompany();
  const isPhone = isPhoneLogin(loginId, isPhoneLoginEnabled);
  const person = nameLogin(loginId, isPhone);

  async function submit(otp_code: string) {
    const answer = await dispatch(
      getAssociatedCompaniesUsingEmail({ ...person, otp_code }),
    ).unwrap();
    if (!navigation.isFocused()) return;
    const organisations = getLive(answer.data?.organizations);
    const [first] = organisations;
    if (first && organisations.length === 1) {
      const needsPassword = isPhone && !first.logged_in_before;
      await openCompany({ slug: first.slug, loginId, needsPassword });
    } else {
      navigation.navigate('OrganisationListScreen', {
        organisations,
        loginId,
        isPhoneLoginEnabled,
      });
    }
  }

  async function resend() {
    const answer = await dispatch(getAssociatedCompaniesUsingEmail(person)).unwrap();
    if (!answer.success) throw new Error(t('label.404_title'));
  }

  return (
    <LoginLayout label={t('label.log_in')} hideHelpButton>
      <CodeForm
        title={t('label.enter_verification_code')}
        description={<SentTo loginId={loginId} />}
        submitText={t('label.continue')}
        onSubmit={submit}
        onResend={resend}
        resendFailure={t('label.404_title')}
      />
      <AuthToast />
    </LoginLayout>
  );
}
