import type { TwoFactorAuthenticationParams } from '@/core/navigation/RouteParams';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useTranslation } from '@/i18n/useTranslation';
import { getAssociatedCompaniesUsingEmail } from '../companyActions';
import { isPhoneLogin, nameLogin } from './lookup';
import type { SayFailure } from './SayFailure';
import { useOpenFound } from './useOpenFound';

/**
 * Actions of the screen for the code that a company lookup requires. `handleSubmitOtp` throws when
 * the code is refused.
 */
export function useLookupCode(person: TwoFactorAuthenticationParams, sayFailure: SayFailure) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const openFound = useOpenFound();
  const { loginId, isPhoneLoginEnabled } = person;
  const login = nameLogin(loginId, isPhoneLogin(loginId, isPhoneLoginEnabled));

  return {
    handleSubmitOtp: async (otp_code: string) => {
      const answer = await dispatch(
        getAssociatedCompaniesUsingEmail({ ...login, otp_code }),
      ).unwrap();
      // The code was accepted, so a later failure must not clear the code field.
      await openFound(answer.data?.organizations, person, { isCodeUsed: true }).catch(() =>
        sayFailure(t('label.404_title')),
      );
    },
    resendOTP: async () => {
      const answer = await dispatch(getAssociatedCompaniesUsingEmail(login)).unwrap();
      // An empty response confirms the request, as for any write. Otherwise `success` says whether
      // a code was sent.
      if (!answer.success && Object.keys(answer).length > 0) throw new Error(t('label.404_title'));
    },
  };
}
