/*
 * Reduces a session employee or a team member to the same small set of fields, so that requests
 * can be made for either. Both converters fill gaps from alternative fields.
 */
import type { SessionEmployee } from '../session/SessionEmployee';
import type { TeamMember } from './TeamMember';

/** The employee for whom a request is made. */
export type PickedMember = Pick<
  TeamMember,
  | 'id'
  | 'name'
  | 'name_ar'
  | 'avatar_thumb'
  | 'job_title_i18n'
  | 'code'
  | 'country_phone_code'
  | 'email'
  | 'telephone'
  | 'paygroup'
>;

export function getPickedMemberFromEmployee(employee: SessionEmployee): PickedMember {
  const { id, avatar_thumb, code, email, telephone, paygroup } = employee;
  // `||` also skips empty strings: `full_name_en` '' with `name` 'Sara' gives 'Sara'. A numeric
  // phone code becomes text, and a missing one stays undefined.
  return {
    id,
    name: employee.full_name_en || employee.name,
    name_ar: employee.full_name_ar || employee.name_ar,
    avatar_thumb,
    job_title_i18n: employee.job_title_i18n || employee.job_title?.name_i18n || null,
    code,
    country_phone_code: employee.country_phone_code?.toString(),
    email,
    telephone,
    paygroup,
  };
}

export function getPickedMemberFromMember(member: TeamMember): PickedMember {
  // A nested `job_title` is not read here; `readTeamMember` has to have moved it into
  // `job_title_i18n` before.
  const { id, name, name_ar, code, country_phone_code, email, telephone, paygroup } = member;
  return {
    id,
    name,
    name_ar,
    avatar_thumb: member.avatar_thumb || member.avatar,
    job_title_i18n: member.job_title_i18n,
    code,
    country_phone_code,
    email,
    telephone,
    paygroup,
  };
}
