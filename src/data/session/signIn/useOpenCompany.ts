import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { validateCompany } from '../companyActions';

type Target = {
  slug: string;
  loginId: string;
  /** The person has never signed in to this company and has to choose a password first. */
  needsPassword?: boolean;
};

/**
 * Opens the sign-in of a company. Validating the company first selects its region, and loads its
 * logo and its ways to sign in. `sessionAlerts` shows the error when that fails.
 */
export function useOpenCompany() {
  const dispatch = useAppDispatch();
  const navigation = useAuthNavigation();

  return async ({ slug, loginId, needsPassword = false }: Target): Promise<void> => {
    const outcome = await dispatch(validateCompany({ company_name: slug }));
    if (!validateCompany.fulfilled.match(outcome) || !navigation.isFocused()) return;
    if (needsPassword) navigation.navigate('CreateNewPasswordScreen', { slug, loginId });
    else navigation.navigate('SignInScreen', { company_name: slug, loginId });
  };
}
