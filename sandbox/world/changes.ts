/*
 * Applies the changes of a control call to a world by handing each named subject to the function
 * that owns its data. One table drives the dispatch, the type of the changes and the list of names
 * in the error message.
 */
import { changePolicies } from './attendanceRequests/policies.ts';
import { changeCompanies } from './companies.ts';
import { changeLeaves } from './leaves/balances.ts';
import { decideOnboarding } from './onboarding/joining.ts';
import { changePeople } from './people.ts';
import { Misuse } from './Refusal.ts';
import { addManyRequests } from './requests/manyRequests.ts';
import { changePunching } from './schedule.ts';
import type { World } from './World.ts';

/** What each subject lets a control call change. */
const SUBJECTS = {
  companies: changeCompanies,
  people: changePeople,
  onboarding: decideOnboarding,
  punching: changePunching,
  leaves: changeLeaves,
  policies: changePolicies,
  requests: addManyRequests,
};

/** The type of `set` in the control calls. */
export type Changes = {
  [Subject in keyof typeof SUBJECTS]?: Parameters<(typeof SUBJECTS)[Subject]>[1];
};

export function applyChanges(world: World, changes: Record<string, unknown>) {
  const subjects: Record<string, (world: World, changes: never) => void> = SUBJECTS;
  // Subjects are applied in the order given; when one throws, the changes made before it stay.
  for (const [name, change] of Object.entries(changes)) {
    // Looks at own keys so that a name such as "toString" is not found on the prototype.
    const apply = Object.hasOwn(subjects, name) ? subjects[name] : undefined;
    if (!apply) {
      throw new Misuse(`"set" has no "${name}"; it has ${Object.keys(subjects).join(', ')}`);
    }
    apply(world, change as never);
  }
}
