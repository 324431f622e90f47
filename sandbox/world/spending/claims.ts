import { today } from '../attendance.ts';
import { now, nowText } from '../clock.ts';
import type { Day } from '../days.ts';
import { addDays } from '../days.ts';
import { storeDataUri } from '../files.ts';
import type { Person } from '../people.ts';
import { refuse } from '../Refusal.ts';
import type { World } from '../World.ts';
import { words } from '../words.ts';
import { owns, requireEditable } from './reports.ts';
import { errorsOf, warningsOf } from './spendPolicy.ts';
import {
  addClaim,
  type ClaimFacts,
  findReport,
  removeClaim,
  type SpendClaim,
} from './spendStore.ts';

export type SentReceipt = { content: string; filename: string };

type SentClaim = {
  purchase_date: Day;
  amount: number;
  original_amount?: number | undefined;
  attachment?: SentReceipt | undefined;
  merchant?: string | undefined;
  spend_category_id?: number | undefined;
  description?: string | undefined;
  expense_report_id: number | null;
  original_currency?: string | undefined;
  exchange_rate?: number | undefined;
  adjustment_reason?: string | undefined;
};

const readFacts = (sent: SentClaim): ClaimFacts => ({
  merchant: sent.merchant ?? null,
  amount: sent.amount,
  purchaseDate: sent.purchase_date,
  categoryId: sent.spend_category_id ?? null,
  description: sent.description ?? null,
  foreign: sent.original_currency
    ? {
        amount: sent.original_amount ?? sent.amount,
        currency: sent.original_currency,
        rate: sent.exchange_rate ?? 1,
        reason: sent.adjustment_reason ?? null,
      }
    : null,
});

const storeReceipt = (world: World, receipt: SentReceipt | undefined) =>
  receipt ? storeDataUri(world, receipt.filename || 'receipt', receipt.content) : null;

export function checkClaim(sent: SentClaim) {
  const facts = readFacts(sent);
  return {
    errors: errorsOf({ ...facts, receipt: sent.attachment }),
    warnings: warningsOf(facts),
  };
}

function requireReport(world: World, viewer: Person, reportId: number | null) {
  if (reportId !== null) requireEditable(viewer, findReport(world, reportId));
}

export function createClaim(world: World, viewer: Person, sent: SentClaim): SpendClaim {
  requireReport(world, viewer, sent.expense_report_id);
  requirePolicy(sent);
  return addClaim(world, viewer, {
    ...readFacts(sent),
    reportId: sent.expense_report_id,
    receipt: storeReceipt(world, sent.attachment),
  });
}

/** Called when a claim is filed. One that is only saved may still violate the policy. */
export function requirePolicy(sent: SentClaim) {
  const [error] = checkClaim(sent).errors;
  if (error) refuse(error);
}

const NOT_YOURS = words('This claim is not yours.', 'هذه المطالبة ليست لك.');

function requireChangeable(world: World, viewer: Person, claim: SpendClaim) {
  if (!owns(viewer, claim) && !viewer.isSuperAdmin) refuse(NOT_YOURS);
  requireReport(world, viewer, claim.reportId);
}

/** Forms send the receipt with every change. Without one, the receipt has been removed. */
export function changeClaim(world: World, viewer: Person, claim: SpendClaim, sent: SentClaim) {
  requireChangeable(world, viewer, claim);
  requireReport(world, viewer, sent.expense_report_id);
  Object.assign(claim, readFacts(sent), {
    reportId: sent.expense_report_id,
    receipt: storeReceipt(world, sent.attachment),
    updatedAt: nowText(world),
    // What a person has entered is not overwritten by what the receipt says.
    reading: claim.reading && 'done',
  } satisfies Partial<SpendClaim>);
}

export function deleteClaim(world: World, viewer: Person, claim: SpendClaim) {
  requireChangeable(world, viewer, claim);
  removeClaim(world, claim);
}

const READING_TIME = 4000;

/**
 * What receipts say, one after the other: the photos themselves are not looked at. No seeded claim
 * has these merchants, so journeys find the scanned one by its name.
 */
const FINDINGS = [
  { merchant: 'Rose Garden Restaurant', amount: 184.5, categoryId: 1 },
  { merchant: 'City Taxi', amount: 52, categoryId: 21 },
  { merchant: 'Office Corner', amount: 239.9, categoryId: 4 },
];

/** Makes a claim of the photo of a receipt, which is read in the meantime. */
export function scanReceipt(world: World, viewer: Person, receipt: SentReceipt): SpendClaim {
  const file = storeReceipt(world, receipt);
  const found = FINDINGS[(file?.id ?? 0) % FINDINGS.length];
  return addClaim(world, viewer, {
    receipt: file,
    reading: {
      endsAt: now(world) + READING_TIME,
      found: { ...found, purchaseDate: addDays(today(world), -1) },
    },
  });
}
