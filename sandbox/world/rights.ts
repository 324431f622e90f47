/*
 * Decides whether a viewer's permission reaches a given person, by testing the scopes stored under
 * that permission until one covers them.
 */
import { companyOf, type Person, subordinatesOf } from './people.ts';
import type { World } from './World.ts';

/** Whether the viewer holds a permission over somebody, themselves included. */
export function holdsRight(world: World, viewer: Person, person: Person, right: string): boolean {
  const covers = (scope: string): boolean => {
    if (scope === 'all') return viewer.companyId === person.companyId;
    if (scope === 'myself') return viewer.id === person.id;
    if (scope === 'subordinates') {
      return subordinatesOf(world, viewer).some(({ id }) => id === person.id);
    }
    if (scope === 'own_entity') return viewer.entityId === person.entityId;
    // `group_7` looks up the members of group "7" in the viewer's company; a group that does not
    // exist covers nobody.
    const group = /^group_(.+)$/.exec(scope)?.[1];
    if (group) return !!companyOf(world, viewer).groups[group]?.includes(person.id);
    return scope === `organization_entity_${person.entityId}`;
  };
  // A permission holds one scope or a list of them, and `flat` evens that out. A missing one gives
  // an empty list, hence false.
  return [viewer.permissions[right] ?? []].flat().some(covers);
}
