import { useState } from 'react';
import { View } from 'react-native';
import { toastFailure } from '@/components/messages/toastFailure';
import { getBooleanConfig } from '@/core/config/remoteConfig';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { getAssociatedCompaniesUsingEmail } from '@/data/session/companyActions';
import { Button } from '@/design-system/Button/Button';
import { Field } from '@/design-system/Field/Field';
import { Input } from '@/design-system/Input/Input';
import { appMark } from '@/design-system/images/illustrations/appMark';
import { Picture } from '@/design-system/images/Picture';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { validateLoginInput } from '@/utils/loginIdentifiers';
import { AuthToast } from '../AuthToast';
import { KeyboardDismisser } from '../KeyboardDismisser';
import { LoginLayout } from '../LoginLayout';
import { getLive, nameLogin } from '../lookup';
import { useInFlightLock } from '../useInFlightLock';
import { useOpenCompany } from '../useOpenCompany';

/** The first screen of all: who are you, and which company knows you? */
export default function LoginContainer() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAuthNavigation();
  const openCompany = useOpenCompany();
  const { isInFlight, run } = useInFlightLock();
  const slug = useAppSelector(({ authUser }) => authUser.company.slug);
  const [typed, setTyped] = useState('');
  const [isWrong, setIsWrong] = useState(false);
  const isPhoneLoginEnabled = getBooleanConfig('is_phone_login_enabled');

  async function lookUp(loginId: string, isPhone: boolean) {
    const person = nameLogin(loginId, isPhone);
    const { data } = await dispatch(getAssociatedCompaniesUsingEmail(person)).unwrap();
    if (!navigation.isFocused()) return;
    if (data?.two_factor_required) {
      navigation.navigate('TwoFactorAuthentication', { loginId, isPhoneLoginEnabled });
      return;
    }
    const organisations = getLive(data?.organizations);
    const [first] = organisations;
    if (first && organisations.length === 1) await openCompany({ slug: first.slug, loginId });
    else {
      navigation.navigate('OrganisationListScreen', {
        organisations,
        loginId,
        isPhoneLoginEnabled,
      });
    }
  }

  function handleLogin() {
    const result = validateLoginInput(typed, isPhoneLoginEnabled);
    setIsWrong(!result.isValid);
    if (!result.formattedLoginId) return toastFailure(result.errorMessage);
    const { formattedLoginId: loginId, isPhoneNumber } = result;
    run(async () => {
      try {
        await lookUp(loginId, isPhoneNumber);
      } catch (failure) {
        toastFailure(failure, { title: t('label.something_went_wrong') });
      }
    });
  }

  return (
    <LoginLayout
      // The headline below says what this is.
      label=""
      hideBackButton
      hideHelpButton
      actionLabel={t('sign_in')}
      onActionPress={() => {
        if (slug) navigation.navigate('SignInScreen', { company_name: slug });
        else navigation.navigate('CompanyUrlScreen');
      }}
    >
      <KeyboardDismisser style={layoutSharedStyles.pt24}>
        <Picture source={appMark} size={48} />
        <Typography variant="headlineSmall" style={layoutSharedStyles.mt24}>
          {t('label.log_in')}
        </Typography>
        <Field
          label={t(isPhoneLoginEnabled ? 'email_or_phone' : 'label.email')}
          style={layoutSharedStyles.mt24}
        >
          <Input
            value={typed}
            appearance={isWrong ? 'danger' : 'default'}
            placeholder={t(
              isPhoneLoginEnabled ? 'email_or_phone_placeholder' : 'label.enter_email_address',
            )}
            keyboardType={isPhoneLoginEnabled ? 'default' : 'email-address'}
            autoComplete="username"
            autoCapitalize="none"
            autoCorrect={false}
            enterKeyHint="go"
            onChangeText={(text) => {
              setTyped(text.trim());
              setIsWrong(false);
            }}
            onSubmitEditing={handleLogin}
          />
        </Field>
        <View style={[layoutSharedStyles.gap12, layoutSharedStyles.mt32]}>
          <Button
            text={t('label.continue')}
            loading={isInFlight}
            disabled={isInFlight}
            onPress={handleLogin}
          />
          <Button
            variant="secondary"
            text={t('label.log_in_with_organization_name')}
            onPress={() => navigation.navigate('CompanyUrlScreen')}
          />
        </View>
      </KeyboardDismisser>
      <AuthToast />
    </LoginLayout>
  );
}
