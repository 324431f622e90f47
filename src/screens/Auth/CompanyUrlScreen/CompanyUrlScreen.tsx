/*
 * Reads the sub-domain of a company and submits it through `useCompanySpaceForm`, which holds the
 * form, the busy flag and the submit handler. The keyboard's return key and the continue button
 * call the same `submit`. An error of the form as a whole appears below the buttons, and a loading
 * modal shows while the hook is busy.
 */
import { CompanySpaceField } from '@/components/fields/CompanySpaceField/CompanySpaceField';
import { KeyboardDismisser } from '@/components/frames/KeyboardDismisser/KeyboardDismisser';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { RootErrorMessage } from '@/components/messages/RootErrorMessage/RootErrorMessage';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/core/store/useAppSelector';
import { useCompanySpaceForm } from '@/data/session/signIn/useCompanySpaceForm';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { AuthHeading } from '../AuthHeading';
import { BackAndNext } from '../BackAndNext';
import { LoginLayout } from '../LoginLayout';

/** Asks for the web address of the company, for people who know it. */
export default function CompanyUrlScreen() {
  const { t } = useTranslation();
  const navigation = useAuthNavigation();
  // The company in the store only decides where the top bar's action leads. It isn't passed to the
  // field.
  const slug = useAppSelector(({ authUser }) => authUser.company.slug);
  const { control, field, isBusy, submit } = useCompanySpaceForm();

  return (
    <LoginLayout
      label={t('label.log_in')}
      hideBackButton
      hideHelpButton
      actionLabel={t('sign_in')}
      onActionPress={() => {
        // With a stored slug such as `acme`, the sign-in opens for that company at once. Without
        // one there is no company to sign in to, so the person goes to `LoginContainer`, which
        // starts from the login instead of the company.
        if (slug) navigation.navigate('SignInScreen', { company_name: slug });
        else navigation.navigate('LoginContainer');
      }}
    >
      <KeyboardDismisser style={layoutSharedStyles.pt24}>
        <AuthHeading style={layoutSharedStyles.mb24}>{t('company_space')}</AuthHeading>
        <CompanySpaceField
          {...field}
          label={t('company_sub_domain')}
          placeholder={t('enter_company_URL')}
          autoFocus
          enterKeyHint="go"
          onSubmitEditing={submit}
        />
        <BackAndNext text={t('label.continue')} isBusy={isBusy} onPress={submit} />
        <RootErrorMessage control={control} style={layoutSharedStyles.mt8} />
      </KeyboardDismisser>
      {isBusy && <LoadingModal />}
    </LoginLayout>
  );
}
