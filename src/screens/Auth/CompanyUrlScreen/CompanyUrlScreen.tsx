import { useController, useForm } from 'react-hook-form';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { RootErrorMessage } from '@/components/messages/RootErrorMessage/RootErrorMessage';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { validateCompany } from '@/data/session/companyActions';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { getErrorMessage } from '@/utils/errorMessages';
import { BackAndNext } from '../BackAndNext';
import { KeyboardDismisser } from '../KeyboardDismisser';
import { LoginLayout } from '../LoginLayout';
import { useInFlightLock } from '../useInFlightLock';
import { CompanySpaceField } from './CompanySpaceField';

/** For people who know the address of their company's space. */
export default function CompanyUrlScreen() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAuthNavigation();
  const slug = useAppSelector(({ authUser }) => authUser.company.slug);
  const { control, handleSubmit, setError } = useForm({
    defaultValues: { company_name: '' },
    mode: 'onTouched',
  });
  const { isInFlight, run } = useInFlightLock();
  const { field, fieldState } = useController({
    control,
    name: 'company_name',
    rules: { required: t('company_name_feild_is_required') },
  });

  const openCompany = handleSubmit(async ({ company_name }) => {
    try {
      await dispatch(validateCompany({ company_name })).unwrap();
      if (navigation.isFocused()) navigation.navigate('SignInScreen', { company_name });
    } catch (failure) {
      setError('root', { message: getErrorMessage(failure) || t('something_went_wrong') });
    }
  });
  // The key of the keyboard works while the button is disabled.
  const submit = () => run(openCompany);

  return (
    <LoginLayout
      label={t('label.log_in')}
      hideBackButton
      hideHelpButton
      actionLabel={t('sign_in')}
      onActionPress={() => {
        if (slug) navigation.navigate('SignInScreen', { company_name: slug });
        else navigation.navigate('LoginContainer');
      }}
    >
      <KeyboardDismisser style={layoutSharedStyles.pt24}>
        <Typography variant="headlineSmall" style={layoutSharedStyles.mb24}>
          {t('company_space')}
        </Typography>
        <CompanySpaceField
          ref={field.ref}
          label={t('company_sub_domain')}
          placeholder={t('enter_company_URL')}
          value={field.value}
          error={fieldState.error?.message}
          autoFocus
          enterKeyHint="go"
          onChange={field.onChange}
          onBlur={field.onBlur}
          onSubmitEditing={submit}
        />
        <BackAndNext text={t('label.continue')} isBusy={isInFlight} onPress={submit} />
        <RootErrorMessage control={control} style={layoutSharedStyles.mt8} />
      </KeyboardDismisser>
      {isInFlight && <LoadingModal />}
    </LoginLayout>
  );
}
