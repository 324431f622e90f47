import type { TwoFactorAuthenticationParams } from '@/core/navigation/RouteParams';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import type { LookupOrganisation } from '../AuthUserState';
import { getLive, isPhoneLogin } from './lookup';
import { useOpenCompany } from './useOpenCompany';

/** Whoever signs in to a company by phone for the first time has no password there yet. */
export const needsFirstPassword = (
  { logged_in_before }: LookupOrganisation,
  { loginId, isPhoneLoginEnabled }: TwoFactorAuthenticationParams,
) => isPhoneLogin(loginId, isPhoneLoginEnabled) && !logged_in_before;

/** Opens the sign-in of the only company that was found, or else the list of companies. */
export function useOpenFound() {
  const navigation = useAuthNavigation();
  const openCompany = useOpenCompany();

  return async (
    found: readonly LookupOrganisation[] | null | undefined,
    person: TwoFactorAuthenticationParams,
    { isCodeUsed = false } = {},
  ): Promise<void> => {
    if (!navigation.isFocused()) return;
    const organisations = getLive(found);
    const [first] = organisations;
    if (first && organisations.length === 1) {
      const needsPassword = isCodeUsed && needsFirstPassword(first, person);
      await openCompany({ slug: first.slug, loginId: person.loginId, needsPassword, isCodeUsed });
    } else {
      const open = isCodeUsed ? navigation.popTo : navigation.navigate;
      open('OrganisationListScreen', { organisations, ...person });
    }
  };
}
