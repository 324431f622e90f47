/*
 * Keeps the reports and claims of each world and is where they are looked up, added and removed. A
 * claim names its report through reportId, and the report itself holds no list, so claimsOf and
 * totalOf work out contents and sum on demand. Reading claims can change them: listClaims enters
 * the values of receipts whose reading has ended by the world's clock. Code that needs current
 * values must therefore go through it, as findClaim and claimsOf do.
 */
import { now, nowText } from '../clock.ts';
import type { Day } from '../days.ts';
import type { StoredFile } from '../files.ts';
import type { Person } from '../people.ts';
import { notFound } from '../Refusal.ts';
import { nextId, type World, worldState } from '../World.ts';
import type { Written } from '../words.ts';

export type ReportStatus = 'draft' | 'in_review' | 'approved' | 'rejected' | 'paid';
type SyncStatus = 'synced' | 'partially_synced' | 'sync_failed' | 'not_synced';

export type SpendReport = {
  id: number;
  personId: number;
  /** Who raised it. */
  requesterId: number;
  title: Written;
  description: Written | null;
  createdAt: string;
  updatedAt: string;
  /**
   * Null until the report is submitted.
   */
  submittedAt: string | null;
  status: ReportStatus;
  /** The report was rejected and can't be sent again. */
  preventsResubmission: boolean;
  /** One request for each time it was sent for review. */
  requestIds: number[];
  comments: { id: number; authorId: number; content: Written; createdAt: string }[];
  payrollSync: SyncStatus;
  accountingSync: SyncStatus;
};

/** What a person enters, or the reading of the receipt finds. */
export type ClaimFacts = {
  /**
   * Null in these fields means not entered yet; isComplete relies on that.
   */
  merchant: string | null;
  /** In the company's currency. */
  amount: number | null;
  purchaseDate: Day | null;
  categoryId: number | null;
  description: Written | null;
  /** Paid in another currency. */
  foreign: { amount: number; currency: string; rate: number; reason: string | null } | null;
};

export type SpendClaim = ClaimFacts & {
  id: number;
  personId: number;
  requesterId: number;
  createdAt: string;
  updatedAt: string;
  /**
   * The only link between a claim and a report; null for a loose claim.
   */
  reportId: number | null;
  receipt: StoredFile | null;
  /** While the receipt is being read: when that ends, and the values that are entered then. */
  reading: { endsAt: number; found: Partial<ClaimFacts> } | 'done' | null;
};

const getSpending = worldState(() => ({
  reports: [] as SpendReport[],
  claims: [] as SpendClaim[],
}));

/**
 * This is the live array, readonly only by its type. Removing a report replaces it, so don't keep
 * it across changes.
 */
export const listReports = (world: World): readonly SpendReport[] => getSpending(world).reports;

/** All claims. First enters the values of those receipts whose reading has ended. */
export function listClaims(world: World): readonly SpendClaim[] {
  const { claims } = getSpending(world);
  for (const claim of claims) {
    const { reading } = claim;
    // There is no timer: a reading ends when somebody lists claims at or after endsAt.
    if (!reading || reading === 'done' || reading.endsAt > now(world)) continue;
    // Values that were found overwrite what the claim holds in those fields. Marking it 'done' in
    // the same step keeps later calls from overwriting edits again.
    Object.assign(claim, reading.found, { reading: 'done' });
  }
  return claims;
}

/**
 * The result type has no undefined, so callers need no check of their own for an unknown id.
 */
export const findReport = (world: World, id: number): SpendReport =>
  getSpending(world).reports.find((report) => report.id === id) ?? notFound();

export const findClaim = (world: World, id: number): SpendClaim =>
  listClaims(world).find((claim) => claim.id === id) ?? notFound();

export const claimsOf = (world: World, { id }: Pick<SpendReport, 'id'>) =>
  listClaims(world).filter(({ reportId }) => reportId === id);

/**
 * Claims without an amount count as 0: 120, null and 80 make 200.
 */
export const totalOf = (world: World, report: SpendReport) =>
  claimsOf(world, report).reduce((sum, { amount }) => sum + (amount ?? 0), 0);

export function addReport(
  world: World,
  person: Person,
  facts: Pick<SpendReport, 'title'> & Partial<SpendReport>,
): SpendReport {
  // Read once, so that a new report's two times are equal.
  const createdAt = nowText(world);
  // The facts are spread last and win over the defaults, even over the id or the requester. A key
  // given as undefined would wipe out its default too.
  const report: SpendReport = {
    id: nextId(world),
    personId: person.id,
    requesterId: person.id,
    description: null,
    createdAt,
    updatedAt: createdAt,
    submittedAt: null,
    status: 'draft',
    preventsResubmission: false,
    requestIds: [],
    comments: [],
    payrollSync: 'not_synced',
    accountingSync: 'not_synced',
    ...facts,
  };
  getSpending(world).reports.push(report);
  return report;
}

export function addClaim(
  world: World,
  person: Person,
  facts: Partial<Omit<SpendClaim, 'id'>>,
): SpendClaim {
  const createdAt = nowText(world);
  // Defaults describe a loose, empty claim. As above the facts win, but their type leaves out the
  // id.
  const claim: SpendClaim = {
    id: nextId(world),
    personId: person.id,
    requesterId: person.id,
    createdAt,
    updatedAt: createdAt,
    merchant: null,
    amount: null,
    purchaseDate: null,
    categoryId: null,
    description: null,
    foreign: null,
    reportId: null,
    receipt: null,
    reading: null,
    ...facts,
  };
  getSpending(world).claims.push(claim);
  return claim;
}

export function removeReport(world: World, { id }: SpendReport) {
  const spending = getSpending(world);
  spending.reports = spending.reports.filter((report) => report.id !== id);
  // The claims outlive their report and become loose. With the old id left in place, claimStatus
  // would look for a report that is gone.
  for (const claim of spending.claims) if (claim.reportId === id) claim.reportId = null;
}

export function removeClaim(world: World, { id }: SpendClaim) {
  const spending = getSpending(world);
  // Puts a new array in place, so a list fetched before still contains the claim.
  spending.claims = spending.claims.filter((claim) => claim.id !== id);
}

export function addReportComment(
  world: World,
  report: SpendReport,
  author: Pick<Person, 'id'>,
  content: Written,
) {
  const comment = { id: nextId(world), authorId: author.id, content, createdAt: nowText(world) };
  // Changes the report that was passed in, which must therefore be the stored object and not a
  // copy.
  report.comments.push(comment);
  return comment;
}
