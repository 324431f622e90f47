import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { validateCompany } from '../companyActions';

type Target = {
  slug: string;
  loginId: string;
  /** Somebody who has never signed in there chooses a password first. */
  needsPassword?: boolean;
};

/**
 * Leads to a company's sign-in. Validating comes first: it brings the region that answers for the
 * company, its logo and its ways to sign in. A refusal is said by the session itself.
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
