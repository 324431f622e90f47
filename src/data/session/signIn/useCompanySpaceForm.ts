import { useController, useForm } from 'react-hook-form';
import { takeUnsaid } from '@/core/http/ApiFailure';
import { useInFlightLock } from '@/core/loading/useInFlightLock';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { rollbar } from '@/core/telemetry/rollbar';
import { useTranslation } from '@/i18n/useTranslation';
import { getCompanyRefusal, validateCompany } from '../companyActions';

export type CompanySpaceFormValues = { company_name: string };

/**
 * State and actions of the form for the company's web address, which leads to the company's
 * sign-in.
 */
export function useCompanySpaceForm() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAuthNavigation();
  const { isInFlight, run } = useInFlightLock();
  const { control, handleSubmit, setError } = useForm<CompanySpaceFormValues>({
    defaultValues: { company_name: '' },
    mode: 'onTouched',
  });
  const { field, fieldState } = useController({
    control,
    name: 'company_name',
    rules: { required: t('company_name_feild_is_required') },
  });
  const fail = (message: string) => setError('root', { message });

  const open = handleSubmit(async ({ company_name }) => {
    try {
      const outcome = await dispatch(validateCompany({ company_name, isSaidByCaller: true }));
      if (validateCompany.rejected.match(outcome)) {
        if (takeUnsaid(outcome.error)) fail(getCompanyRefusal(outcome));
      } else if (navigation.isFocused()) {
        // The slug from the response and not the typed text, because every request of the session
        // contains it.
        navigation.navigate('SignInScreen', { company_name: outcome.payload.data.slug });
      }
    } catch (failure) {
      fail(t('something_went_wrong'));
      void rollbar.error('Error occurred on CompanyUrlScreen form submit', {
        ...(failure as object),
      });
    }
  });

  return {
    control,
    isBusy: isInFlight,
    // `run` is needed because the keyboard's submit key works while the button is disabled.
    submit: () => run(open),
    field: {
      ref: field.ref,
      value: field.value,
      error: fieldState.error?.message,
      onChange: field.onChange,
      onBlur: field.onBlur,
    },
  };
}
