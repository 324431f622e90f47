/**
 * Shapes of a team list as it is loaded page by page. Apart from `id`, a member's fields may be
 * missing or null, so readers need fallbacks; `readTeamMember` fills photo and title from `avatar`
 * and `job_title`.
 */
export type TeamMember = {
  id: number;
  name?: string | null;
  name_ar?: string | null;
  name_i18n?: string | null;
  full_name_i18n?: string | null;
  code?: string | null;
  avatar_thumb?: string | null;
  avatar?: string | null;
  job_title_i18n?: string | null;
  job_title?: { name_i18n?: string | null } | null;
  email?: string | null;
  telephone?: string | null;
  country_phone_code?: string | number | null;
  paygroup?: { id?: number } | null;
};

export type TeamMemberPage = {
  team_members?: TeamMember[];
  pagination?: {
    current_page?: number;
    /** Null or 0 on the last page. */
    next_page?: number | null;
    per_page?: number;
    previous_page?: number | null;
    total_entries?: number;
    total_pages?: number;
  };
};
