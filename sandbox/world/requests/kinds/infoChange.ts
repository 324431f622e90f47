import { getPerson } from '../../people.ts';
import { type Changes, changeProfile } from '../../profiles/changeProfile.ts';
import { words } from '../../words.ts';
import { defineKind } from '../RequestKind.ts';

export type InfoChangeFacts = {
  changeset: Changes;
  /** What the profile said when the change was asked for. */
  old_changeset?: Changes;
  avatar?: string | null;
  avatar_file_name?: string;
};

export const infoChange = defineKind<InfoChangeFacts>({
  type: 'InfoChangeRequest',
  name: words('Change of information', 'تغيير معلومات'),
  isOffered: () => false,
  record: (_, { facts: { avatar_file_name, ...change } }) => ({
    ...change,
    metadata: { info_change_request_type: 'personal_info' },
  }),
  listed: ['changeset'],
  onApproved: (world, { personId, facts }) => {
    const { changeset, avatar = null, avatar_file_name = null } = facts;
    changeProfile(world, getPerson(world, personId), { ...changeset, avatar, avatar_file_name });
  },
});
