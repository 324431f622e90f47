import type { LookupOrganisation } from './AuthUserState';
import type { SessionEmployee } from './SessionEmployee';

/** The response to every kind of sign-in. */
export type SignInAnswer = {
  message?: string;
  data?: {
    access_token?: string;
    /** Present when the account is suspended. Nobody can sign in to it. */
    suspended_token?: string;
    two_factor_required?: boolean;
    password_reset_token?: string;
    device_registered_in_last_login?: boolean;
  };
};

export type CurrentEmployeeAnswer = {
  data?: {
    employee?: SessionEmployee;
    /** Undefined when it hasn't changed. */
    chatbot_enabled?: boolean;
    hide_announcement?: boolean;
  };
};

export type CompanyLookupAnswer = {
  /** Whether a code was sent. */
  success?: boolean;
  data?: { two_factor_required?: boolean; organizations?: LookupOrganisation[] | null };
};
