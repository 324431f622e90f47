import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { validateCompany } from '../companyActions';

type Target = {
  slug: string;
  loginId: string;
  /** The person has never signed in to this company and has to choose a password first. */
  needsPassword?: boolean;
  /**
   * The current screen asked for a code, which is used up now. It is closed, so that "Back" doesn't
   * lead to it.
   */
  isCodeUsed?: boolean;
};

/**
 * Opens the sign-in of a company. Validating the company first selects its region, and loads its
 * logo and its ways to sign in. `sessionAlerts` shows the error when that fails.
 */
export function useOpenCompany() {
  const dispatch = useAppDispatch();
  const navigation = useAuthNavigation();

  return async ({ slug, loginId, needsPassword, isCodeUsed }: Target): Promise<void> => {
    const outcome = await dispatch(validateCompany({ company_name: slug }));
    if (!validateCompany.fulfilled.match(outcome) || !navigation.isFocused()) return;
    const open = isCodeUsed ? navigation.popTo : navigation.navigate;
    if (needsPassword) open('CreateNewPasswordScreen', { slug, loginId });
    else open('SignInScreen', { company_name: slug, loginId });
  };
}
