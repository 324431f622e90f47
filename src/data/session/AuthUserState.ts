import type { ClientEnv } from '@/core/storage/Storage';
import type { SessionEmployee } from './SessionEmployee';

/** A company's record from the service. Members that are not listed here are stored as well. */
export type CompanyValidation = {
  slug?: string;
  logo?: string;
  is_saml_account_enabled?: boolean;
  only_sso_login?: boolean;
  activated_modules?: string[];
  country?: { name_en?: string };
  /** Added by the client: the region that hosts the company, and the region's address. */
  name?: ClientEnv;
  base_url?: string;
};

/** A company in which the looked-up person has an account. */
export type LookupOrganisation = {
  id: number;
  slug: string;
  name_i18n: string;
  logo?: string;
  status: string;
  logged_in_before?: boolean;
};

declare module '@/core/navigation/RouteParams' {
  interface RouteRecords {
    lookupOrganisation: LookupOrganisation;
  }
}

export type AuthUserState = {
  /** A session action is in progress. */
  fetching: boolean;
  employee?: SessionEmployee;
  /** The company chosen last; survives signing out. */
  company: CompanyValidation;
  device_registered_in_last_login: boolean;
  isLoggedIn: boolean;
  nationality: string | null;
  associated_companies: LookupOrganisation[];
  /** The next steps that the last sign-in requires. */
  two_factor_required?: boolean | null;
  password_reset_token?: string | null;
  hide_announcement?: boolean;
};
