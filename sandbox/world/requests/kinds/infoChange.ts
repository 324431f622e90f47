import { getPerson, type Person } from '../../people.ts';
import { type Changes, changeProfile } from '../../profiles/changeProfile.ts';
import { banksOf } from '../../profiles/directory.ts';
import { personalFileOf } from '../../profiles/personalFile.ts';
import type { World } from '../../World.ts';
import { words } from '../../words.ts';
import { defineKind } from '../RequestKind.ts';

export type InfoChangeFacts = {
  changeset: Changes;
  /** What the profile said when the change was asked for. */
  old_changeset?: Changes;
  avatar?: string | null;
  avatar_file_name?: string;
};

/** Clients choose a bank by its id; whoever decides reads its name. */
function nameBank(world: World, person: Person, changeset: Changes): Changes {
  if (!changeset.bank_id) return changeset;
  const banks = banksOf(personalFileOf(world, person).bank.countryType);
  const bank = banks.find(({ id }) => id === Number(changeset.bank_id));
  return { ...changeset, bank_name: bank?.name ?? null };
}

export const infoChange = defineKind<InfoChangeFacts>({
  type: 'InfoChangeRequest',
  name: words('Change of information', 'تغيير معلومات'),
  isOffered: () => false,
  record: (world, { personId, facts: { avatar_file_name, ...change } }) => ({
    ...change,
    changeset: nameBank(world, getPerson(world, personId), change.changeset),
    metadata: { info_change_request_type: 'personal_info' },
  }),
  listed: ['changeset'],
  onApproved: (world, { personId, facts }) => {
    const { changeset, avatar = null, avatar_file_name = null } = facts;
    // A corrected request sends `bank_name` back, which is no part of the profile.
    const { bank_name, ...changes } = changeset;
    changeProfile(world, getPerson(world, personId), { ...changes, avatar, avatar_file_name });
  },
});
