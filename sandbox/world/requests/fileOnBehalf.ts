import { type Person, subordinatesOf } from '../people.ts';
import { refuse } from '../Refusal.ts';
import type { World } from '../World.ts';
import { words } from '../words.ts';
import { type Filing, fileRequest } from './fileRequest.ts';
import type { ServiceRequest } from './ServiceRequest.ts';

type Form<Facts> = Pick<Filing<Facts>, 'facts' | 'reason' | 'attachments' | 'customTypeId'>;

/**
 * Files a request for oneself or a member of one's team. The form is read only after that check.
 */
export function fileOnBehalf<Facts>(
  world: World,
  viewer: Person,
  person: Person,
  type: string,
  readForm: () => Form<Facts>,
): ServiceRequest<Facts> {
  const isAllowed =
    viewer.id === person.id ||
    (viewer.isSuperAdmin && viewer.companyId === person.companyId) ||
    subordinatesOf(world, viewer).some(({ id }) => id === person.id);
  if (!isAllowed) {
    refuse(words('You may not file for this employee.', 'لا يمكنك تقديم طلب لهذا الموظف.'));
  }
  return fileRequest(world, { type, person, createdBy: viewer, ...readForm() });
}
