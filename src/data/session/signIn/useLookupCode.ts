import type { TwoFactorAuthenticationParams } from '@/core/navigation/RouteParams';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useTranslation } from '@/i18n/useTranslation';
import { getAssociatedCompaniesUsingEmail } from '../companyActions';
import { isPhoneLogin, nameLogin } from './lookup';
import type { SayFailure } from './SayFailure';
import { useOpenFound } from './useOpenFound';

/** The code that proves whose companies are asked about. A refused one fails. */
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
      // The code was accepted: a later failure must not clear it.
      await openFound(answer.data?.organizations, person, { isProven: true }).catch(() =>
        sayFailure(t('label.404_title')),
      );
    },
    resendOTP: async () => {
      const answer = await dispatch(getAssociatedCompaniesUsingEmail(login)).unwrap();
      // Without a word it confirms, like that to any write; else it says whether a code was sent.
      if (!answer.success && Object.keys(answer).length > 0) throw new Error(t('label.404_title'));
    },
  };
}
