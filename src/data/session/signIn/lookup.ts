import { saudiPhonewithoutCodeRegex } from '@/utils/validationRegexes';
import type { LookupOrganisation } from '../AuthUserState';
import type { CompanyLookup } from '../companyActions';

/** Where phones sign in, nine digits are one; everywhere else they go as an e-mail address. */
export const isPhoneLogin = (loginId: string, isPhoneLoginEnabled: boolean) =>
  isPhoneLoginEnabled && saudiPhonewithoutCodeRegex.test(loginId);

/** The one field by which the service is asked about somebody. */
export const nameLogin = (loginId: string, isPhone: boolean): CompanyLookup =>
  isPhone ? { phone_number: loginId } : { email: loginId };

/** Companies that can be signed in to. */
export const getLive = (organisations: readonly LookupOrganisation[] | null | undefined) =>
  (organisations ?? []).filter(({ status }) => status === 'live');
