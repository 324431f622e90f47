import type { TeamMember } from './TeamMember';

/** For some employees, the service sends title and photo in other fields. */
export const readTeamMember = ({ avatar, job_title, ...member }: TeamMember): TeamMember => ({
  ...member,
  avatar_thumb: member.avatar_thumb || avatar,
  job_title_i18n: member.job_title_i18n || job_title?.name_i18n,
});
