/*
 * Combines the country from the company query with the verification setting of the current user's
 * organization. Until the country is known, isSaudiCompany and showSehaFeatures are false, so a
 * caller that must tell "not yet" from "no" needs isCountryPending.
 */
import { useCompanyValidationQuery } from '@/data/company/companyValidationQuery';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { getShowSehaFeatures, isSaudiCompanyForSeha } from './sehaEligibility';

/**
 * The company's data that decides whether sick leaves are verified. Seha does so in Saudi Arabia
 * only.
 */
export function useSehaOrganization() {
  const { data, isLoading } = useCompanyValidationQuery();
  const sehaVerificationEnabled = useCurrentUser(
    (user) => user?.organization?.seha_verification_enabled,
  );
  // An empty name counts as unknown, like an absent one.
  const countryName = data?.country?.name_en || undefined;
  return {
    countryName,
    isCountryPending: !countryName && isLoading,
    sehaVerificationEnabled,
    isSaudiCompany: isSaudiCompanyForSeha({ countryName }),
    showSehaFeatures: getShowSehaFeatures({ countryName, sehaVerificationEnabled }),
  };
}

export const useShowSehaFeatures = (): boolean => useSehaOrganization().showSehaFeatures;
