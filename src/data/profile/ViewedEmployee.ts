import type { SessionEmployee } from '../session/SessionEmployee';

type Text = string | null;

/** Whose profile and records are open: the signed-in employee, or a member of their team. */
export type ViewedEmployee = {
  id?: number;
  name?: Text;
  name_ar?: Text;
  name_i18n?: Text;
  full_name_i18n?: Text;
  avatar_thumb?: Text;
  code?: Text;
  job_title?: { name_i18n?: Text } | null;
  job_title_i18n?: Text;
  /** Present only for the signed-in employee. */
  joining_date?: Text;
  paygroup?: { id?: number } | null;
  /** Lent to the company by another one. */
  is_ajeer?: boolean;
  organization?: Pick<NonNullable<SessionEmployee['organization']>, 'id' | 'name_i18n'> | null;
};

declare module '@/core/navigation/RouteParams' {
  interface RouteRecords {
    employee: ViewedEmployee;
  }
}
