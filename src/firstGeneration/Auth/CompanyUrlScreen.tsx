/*
 * Asks for the address of a company's space and hands the input to useCompanySpaceForm, which
 * supplies the field, the busy flag and the submit action. The keyboard's go key and the button
 * call the same submit, so both follow one path. While the form is busy, the button shows its
 * loading state and AuthFrame gets a loading modal as its overlay.
 */
import { StyleSheet } from 'react-native';
import { CompanySpaceField } from '@/components/fields/CompanySpaceField/CompanySpaceField';
import { CustomButton } from '@/components/fields/CustomButton/CustomButton';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { RootErrorMessage } from '@/components/messages/RootErrorMessage/RootErrorMessage';
import { useCompanySpaceForm } from '@/data/session/signIn/useCompanySpaceForm';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { useTranslation } from '@/i18n/useTranslation';
import { AuthFrame } from './AuthFrame';
import { AuthTitle } from './AuthTitle';
import { signInStyles } from './signInStyles';

export default function CompanyUrlScreen() {
  const { t } = useTranslation();
  // RootErrorMessage gets the control of this same form, so an error that belongs to no single
  // field can show below the button.
  const { control, field, isBusy, submit } = useCompanySpaceForm();
  const { urlTitle, submitBtn } = signInStyles(useAppContext().theme);

  return (
    <AuthFrame overlay={isBusy && <LoadingModal />}>
      <AuthTitle text={t('company_space')} style={[urlTitle, styles.title]} />
      <CompanySpaceField
        {...field}
        label={t('company_URL')}
        placeholder={t('enter_company_URL')}
        enterKeyHint="go"
        onSubmitEditing={submit}
      />
      <CustomButton text={t('continue')} isLoading={isBusy} onPress={submit} style={submitBtn} />
      <RootErrorMessage control={control} style={styles.error} />
    </AuthFrame>
  );
}

/**
 * The shared urlTitle sets no margins, so the distance between title and field comes from here.
 */
const styles = StyleSheet.create({ title: { marginBottom: 32 }, error: { marginTop: 8 } });
