import type { TeamMember } from './TeamMember';

/** The service keeps the title and the photo of some people in a second place. */
export const readTeamMember = ({ avatar, job_title, ...member }: TeamMember): TeamMember => ({
  ...member,
  avatar_thumb: member.avatar_thumb || avatar,
  job_title_i18n: member.job_title_i18n || job_title?.name_i18n,
});
