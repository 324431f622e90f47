import { companyOf, getPerson } from '../people.ts';
import { Misuse } from '../Refusal.ts';
import type { World } from '../World.ts';
import { type Words, words } from '../words.ts';
import { asset } from './kinds/asset.ts';
import { assetClearance } from './kinds/assetClearance.ts';
import { businessTrip } from './kinds/businessTrip.ts';
import { custom } from './kinds/custom.ts';
import { delegation } from './kinds/delegation.ts';
import { deviceRegistration } from './kinds/deviceRegistration.ts';
import { document } from './kinds/document.ts';
import { excuse } from './kinds/excuse.ts';
import { exitReentryVisa } from './kinds/exitReentryVisa.ts';
import { expenseClaim } from './kinds/expenseClaim.ts';
import { expenseReport } from './kinds/expenseReport.ts';
import { flightTicket } from './kinds/flightTicket.ts';
import { hiring } from './kinds/hiring.ts';
import { infoChange } from './kinds/infoChange.ts';
import { leave } from './kinds/leave.ts';
import { leaveResumption } from './kinds/leaveResumption.ts';
import { letter } from './kinds/letter.ts';
import { loan } from './kinds/loan.ts';
import { missingPunch } from './kinds/missingPunch.ts';
import { offboarding } from './kinds/offboarding.ts';
import { overtime } from './kinds/overtime.ts';
import { PAYRUN_KINDS } from './kinds/payruns.ts';
import { PLAIN_KINDS } from './kinds/plainKinds.ts';
import { resignation } from './kinds/resignation.ts';
import type { RequestKind } from './RequestKind.ts';
import type { ServiceRequest } from './ServiceRequest.ts';

/** Every kind of request, in the order in which people choose from them. */
export const KINDS: readonly RequestKind[] = [
  leave,
  leaveResumption,
  excuse,
  overtime,
  missingPunch,
  businessTrip,
  exitReentryVisa,
  flightTicket,
  loan,
  expenseClaim,
  letter,
  asset,
  assetClearance,
  delegation,
  hiring,
  resignation,
  offboarding,
  infoChange,
  document,
  expenseReport,
  ...PLAIN_KINDS,
  ...PAYRUN_KINDS,
  deviceRegistration,
  custom,
];

const byType = new Map(KINDS.map((kind) => [kind.type, kind]));

/** The kind of a request, also of one that cancels it. */
export function kindOf(type: string): RequestKind {
  const kind = byType.get(type.replace(/CancellationRequest$/, 'Request'));
  if (!kind) throw new Misuse(`No kind of request is called "${type}"`);
  return kind;
}

/** What people call a request; kinds that a company defined itself have names of their own. */
export function nameOf(
  world: World,
  { type, customTypeId, personId }: Pick<ServiceRequest, 'type' | 'customTypeId' | 'personId'>,
): Words {
  const company = companyOf(world, getPerson(world, personId));
  const { name } = company.customKinds.find(({ id }) => id === customTypeId) ?? kindOf(type);
  if (!type.endsWith('CancellationRequest')) return name;
  return words(`${name.en} cancellation`, `إلغاء ${name.ar}`);
}
