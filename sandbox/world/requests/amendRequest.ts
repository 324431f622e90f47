import type { StoredFile } from '../files.ts';
import type { Person } from '../people.ts';
import { refuse } from '../Refusal.ts';
import { words } from '../words.ts';
import { isOpen, isOwner } from './decisions.ts';
import type { ServiceRequest } from './ServiceRequest.ts';

type Form<Facts> = { facts: Facts; reason?: string | null | undefined; attachments: StoredFile[] };

/** Changes a request that nobody has approved yet; a returned one goes back to its approver. */
export function amendRequest<Facts>(
  viewer: Person,
  request: ServiceRequest<Facts>,
  readForm: () => Form<Facts>,
) {
  const isDecided = request.steps.some(({ status }) => status === 'Approved');
  const mayChange = isOpen(request) && (!isDecided || request.status === 'pending_for_correction');
  if (!isOwner(request, viewer) || !mayChange) {
    refuse(words('This request can no longer be changed.', 'لم يعد بالإمكان تعديل هذا الطلب.'));
  }
  const { facts, reason, attachments } = readForm();
  Object.assign(request, { facts, reason: reason || null, attachments, status: 'pending' });
}
