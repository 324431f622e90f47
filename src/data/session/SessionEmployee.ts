type Enabled = { enabled?: boolean };

/** A scope ("all", "myself", "group_5") or several. */
export type PermissionScope = string | string[];

export type SessionOrganization = {
  id?: number;
  slug?: string;
  name_i18n?: string;
  shift_breaks_enabled?: boolean;
  multi_entity_enabled?: boolean;
  /** The service may send any value; only `true` enables it. */
  seha_verification_enabled?: unknown;
  main_organization_entity_id?: number | null;
  ewa_config?: { state?: string; absher_enabled?: boolean } | null;
  spend_management?: Enabled & {
    sub_modules?: {
      expense_reports?: Enabled;
      expense_claims?: Enabled & { multi_currency?: unknown };
      /** With `v2`, reports are validated before they are sent for review. */
      spend_policy?: { v2?: boolean };
      accounting_integration?: Enabled;
    };
  };
};

/**
 * The signed-in employee's record from the service. Members that are not listed here are stored as
 * well.
 */
export type SessionEmployee = {
  id: number;
  code?: string;
  email?: string;
  name?: string;
  name_ar?: string;
  name_i18n?: string;
  first_name?: string;
  first_name_ar?: string;
  full_name_i18n?: string;
  full_name_en?: string;
  full_name_ar?: string;
  avatar_thumb?: string;

  job_title?: { id?: number; name_i18n?: string } | null;
  job_title_i18n?: string;
  date_of_birth?: string;
  joining_date?: string;
  nationality?: string;
  telephone?: string;
  country_phone_code?: string;
  paygroup?: { id?: number } | null;
  entity_country_code?: string;

  roles_list?: string[];
  is_super_admin?: boolean;
  permission_scopes?: Record<string, PermissionScope | undefined>;
  subordinate_ids?: number[];
  managed_groups_employees_ids?: number[];
  own_entity_employee_ids?: number[];

  organization_entity_id?: number | null;
  organization_entity?: { id?: number } | null;
  organization?: SessionOrganization;

  employee_configurations?: { name: string; value?: string }[];
  has_team_members?: boolean;
  can_view_dashboard_request_tabs?: boolean;
  is_onboarding_employee?: boolean;
  onboarding_employee_status?: string;
  onboarding_employee_template_version_id?: number | null;
  ewa_config?: { registered?: boolean } | null;
  chat_support_config?: {
    is_enabled?: boolean;
    /** Signs the person in to the support chat. */
    token?: string | null;
  } | null;
};
