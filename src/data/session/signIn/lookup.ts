import { saudiPhonewithoutCodeRegex } from '@/utils/validationRegexes';
import type { LookupOrganisation } from '../AuthUserState';
import type { CompanyLookup } from '../companyActions';

/**
 * Nine digits count as a phone number only where signing in by phone is enabled. Elsewhere they are
 * sent as an e-mail address.
 */
export const isPhoneLogin = (loginId: string, isPhoneLoginEnabled: boolean) =>
  isPhoneLoginEnabled && saudiPhonewithoutCodeRegex.test(loginId);

/** The parameter that identifies the person in a lookup. */
export const nameLogin = (loginId: string, isPhone: boolean): CompanyLookup =>
  isPhone ? { phone_number: loginId } : { email: loginId };

/** Companies that can be signed in to. */
export const getLive = (organisations: readonly LookupOrganisation[] | null | undefined) =>
  (organisations ?? []).filter(({ status }) => status === 'live');
