import type { ClientEnv } from '@/core/storage/Storage';
import type { SessionEmployee } from './SessionEmployee';

/** A company's space as the service describes it; kept whole. */
export type CompanyValidation = {
  slug?: string;
  logo?: string;
  is_saml_account_enabled?: boolean;
  only_sso_login?: boolean;
  activated_modules?: string[];
  country?: { name_en?: string };
  /** Added by the client: the region that hosts the company, and its address. */
  name?: ClientEnv;
  base_url?: string;
};

/** One company that knows the person who asked. */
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
  /** What the last sign-in asks for. */
  two_factor_required?: boolean | null;
  password_reset_token?: string | null;
  hide_announcement?: boolean;
};
