/*
 * Takes the typed login, looks up the companies that belong to it and opens what comes next.
 * `handleLogin` validates the text and passes the formatted login to `lookUp`, which continues
 * either to the screen for a code or to `useOpenFound`. The formatted login travels on with the
 * phone setting, because later screens work out from both whether it is a phone number.
 */
import { useState } from 'react';
import { getBooleanConfig } from '@/core/config/remoteConfig';
import { useInFlightLock } from '@/core/loading/useInFlightLock';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useTranslation } from '@/i18n/useTranslation';
import { validateLoginInput } from '@/utils/loginIdentifiers';
import { getAssociatedCompaniesUsingEmail } from '../companyActions';
import { nameLogin } from './lookup';
import type { SayFailure } from './SayFailure';
import { useOpenFound } from './useOpenFound';

/** State and actions of the first sign-in screen, which looks up a person's companies. */
export function useLoginEntry(sayFailure: SayFailure) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAuthNavigation();
  const openFound = useOpenFound();
  const { isInFlight, run } = useInFlightLock();
  const [typed, setTyped] = useState('');
  const [isWrong, setIsWrong] = useState(false);
  const isPhoneLoginEnabled = getBooleanConfig('is_phone_login_enabled');

  async function lookUp(loginId: string, isPhone: boolean) {
    const person = { loginId, isPhoneLoginEnabled };
    const { data } = await dispatch(
      getAssociatedCompaniesUsingEmail(nameLogin(loginId, isPhone)),
    ).unwrap();
    // An answer without `data` also takes this path: `openFound` treats missing organisations as
    // an empty list and opens the list screen with no entries.
    if (!data?.two_factor_required) await openFound(data?.organizations, person);
    else if (navigation.isFocused()) navigation.navigate('TwoFactorAuthentication', person);
  }

  function handleLogin() {
    const result = validateLoginInput(typed, isPhoneLoginEnabled);
    setIsWrong(!result.isValid);
    const { formattedLoginId, isPhoneNumber } = result;
    if (!formattedLoginId) return sayFailure(result.errorMessage);
    // The `catch` is inside the locked task, so it covers the lookup and the opening of a company
    // alike, and the task itself ends without an exception.
    run(() =>
      lookUp(formattedLoginId, isPhoneNumber).catch((failure) =>
        sayFailure(failure, { title: t('label.something_went_wrong') }),
      ),
    );
  }

  return {
    label: t(isPhoneLoginEnabled ? 'email_or_phone' : 'label.email'),
    placeholder: t(
      isPhoneLoginEnabled ? 'email_or_phone_placeholder' : 'label.enter_email_address',
    ),
    isPhoneLoginEnabled,
    typed,
    isWrong,
    isBusy: isInFlight,
    // Typing removes the error mark at once; the text is judged again at the next `handleLogin`.
    change: (text: string) => {
      setTyped(text.trim());
      setIsWrong(false);
    },
    handleLogin,
  };
}
