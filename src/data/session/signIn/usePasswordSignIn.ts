import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import { BuildConfig } from '@/core/config/BuildConfig';
import { getBooleanConfig } from '@/core/config/remoteConfig';
import { takeUnsaid } from '@/core/http/ApiFailure';
import { sayFailure } from '@/core/http/sayFailure';
import { useInFlightLock } from '@/core/loading/useInFlightLock';
import { jLogger } from '@/core/logging/jLogger';
import type { SignInScreenParams } from '@/core/navigation/RouteParams';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { identity } from '@/platform/identity';
import { getErrorMessage } from '@/utils/errorMessages';
import { readLogin } from '@/utils/loginIdentifiers';
import { checkOrRequestLocationPermissionOnce } from '../../geolocation/locationPermission';
import { signIn } from '../signInActions';
import { getNextStep } from './getNextStep';
import { useWhenSet } from './useWhenSet';

export type SignInValues = { login: string; password: string; captcha_token: string };

/** The address of the page in which the challenge runs. */
const CHALLENGE_ADDRESS = 'https://www.google.com';

/** State and actions of the sign-in with a password, and the navigation after each result. */
export function usePasswordSignIn(params: SignInScreenParams) {
  const { company_name: slug = '', loginId = '' } = params ?? {};
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAuthNavigation();
  const session = useAppSelector(({ authUser }) => authUser);
  /** Another step, such as the challenge, has to finish before the next attempt. */
  const [isHeld, setIsHeld] = useState(false);
  const { isInFlight, run } = useInFlightLock();
  const form = useForm<SignInValues>({
    defaultValues: { login: loginId, password: '', captcha_token: '' },
    mode: 'onTouched',
  });
  const {
    clearErrors,
    control,
    getValues,
    handleSubmit,
    resetField,
    setError,
    setFocus,
    setValue,
  } = form;
  /**
   * Names of the fields that were edited or submitted; only these are reported as empty. The
   * password field gets the focus automatically, and leaving it untouched is no mistake.
   */
  const checked = useRef(new Set<string>());

  // Reset at each opening: it may be for another person, or after a new password was set.
  // biome-ignore lint/correctness/useExhaustiveDependencies: opened again, it may have the same parameters.
  useEffect(() => {
    setIsHeld(false);
    clearErrors('root');
    resetField('password');
    checked.current.clear();
    if (loginId) setValue('login', loginId);
  }, [params]);

  // Punching needs the position. The permission is requested here, so that no prompt interrupts the
  // first punch.
  useEffect(() => void checkOrRequestLocationPermissionOnce().catch(() => undefined), []);

  useFocusEffect(() => {
    const { login, password } = getValues();
    if (login && !password) setFocus('password');
  });

  useWhenSet(session.password_reset_token, (token) => {
    setIsHeld(false);
    resetField('password');
    const titile = t('your_previous_pass_has_peen_expired');
    navigation.navigate('CreateNewPasswordScreen', { slug, token, titile });
  });

  useWhenSet(session.two_factor_required, () => {
    setIsHeld(false);
    const { login, password } = getValues();
    navigation.navigate('OTPScreen', { login, password, company_name: slug });
  });

  async function solveChallenge() {
    try {
      const siteKey = BuildConfig.GOOGLE_SITE_KEY;
      const answer = await identity.solveChallenge({ siteKey, address: CHALLENGE_ADDRESS });
      if (answer !== 'cancelled') {
        setValue('captcha_token', answer.token);
        await attempt(getValues());
        return;
      }
    } catch (failure) {
      jLogger.error(failure, 'The sign-in challenge did not open');
      setError('root', { message: t('something_went_wrong') });
    }
    setIsHeld(false);
  }

  async function attempt({ login, password, captcha_token }: SignInValues) {
    clearErrors('root');
    const body = { login: readLogin(login), password, slug };
    const outcome = await dispatch(
      signIn({ ...body, type: 'android', ...(captcha_token && { captcha_token }) }),
    );
    if (!signIn.rejected.match(outcome)) {
      // No session may have started, for example because the account is suspended.
      setIsHeld(false);
      return;
    }
    jLogger.debugError(outcome.error, 'Sign in failed');
    const next = navigation.isFocused() ? getNextStep(outcome.error, login) : undefined;
    // Otherwise nothing would say why the screen for a forgotten password opens.
    if (next === 'forgotPassword') sayFailure(outcome.error, '');
    // `sessionAlerts` has already shown most errors. An error that another screen resolves would be
    // outdated when the person comes back.
    const message = takeUnsaid(outcome.error) && getErrorMessage(outcome.error);
    if (message && (!next || next === 'challenge')) setError('root', { message });
    setIsHeld(next === 'challenge' || next === 'forgotPassword');
    if (next === 'challenge') await solveChallenge();
    if (next === 'forgotPassword') {
      navigation.navigate('ForgetPasswordScreen', { company_name: slug });
    }
    if (next === 'changePassword') {
      resetField('password');
      const old_password = password;
      navigation.navigate('ChangeNewPasswordScreen', { login: body.login, slug, old_password });
    }
  }

  /** Also called by the keyboard's submit key, which works while the button is disabled. */
  const submit = () => {
    if (isHeld) return;
    for (const name of Object.keys(getValues())) checked.current.add(name);
    run(handleSubmit(attempt));
  };

  const requireText = (name: 'login' | 'password', message: string) => ({
    onChange: () => void checked.current.add(name),
    validate: (text: string) => text !== '' || !checked.current.has(name) || message,
  });

  const isPhoneLoginEnabled = getBooleanConfig('is_phone_login_enabled');
  const loginLabel = t(isPhoneLoginEnabled ? 'email_or_phone' : 'email_or_employee_ID');
  return {
    control,
    setFocus,
    isBusy: isInFlight,
    isHeld,
    submit,
    login: {
      label: loginLabel,
      placeholder: isPhoneLoginEnabled ? t('email_or_phone_placeholder') : loginLabel,
      rules: requireText(
        'login',
        t(isPhoneLoginEnabled ? 'email_or_phone_required' : 'email_is_required'),
      ),
    },
    password: {
      label: t('password'),
      placeholder: t('enter_your_password'),
      rules: requireText('password', t('password_is_required')),
    },
  };
}
