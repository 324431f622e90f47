/*
 * Opens the chosen company under the in-flight lock, so `isBusy` covers the validation and the
 * navigation.
 */
import { useInFlightLock } from '@/core/loading/useInFlightLock';
import type { TwoFactorAuthenticationParams } from '@/core/navigation/RouteParams';
import { useTranslation } from '@/i18n/useTranslation';
import type { LookupOrganisation } from '../AuthUserState';
import type { SayFailure } from './SayFailure';
import { useOpenCompany } from './useOpenCompany';
import { needsFirstPassword } from './useOpenFound';

/** Opens the sign-in of a company that the person has chosen from the list. */
export function useOrganisationChoice(
  person: TwoFactorAuthenticationParams,
  sayFailure: SayFailure,
) {
  const { t } = useTranslation();
  const openCompany = useOpenCompany();
  const { isInFlight, run } = useInFlightLock();

  // For a phone login with `logged_in_before` false, `needsPassword` is true and the screen for a
  // new password opens; an e-mail login goes to the sign-in screen. A refused validation doesn't
  // throw, so the `catch` handles other failures.
  const open = (organisation: LookupOrganisation) =>
    run(() =>
      openCompany({
        slug: organisation.slug,
        loginId: person.loginId,
        needsPassword: needsFirstPassword(organisation, person),
      }).catch(() => sayFailure(t('label.404_title'))),
    );
  return { isBusy: isInFlight, open };
}
