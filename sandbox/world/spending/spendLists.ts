/*
 * Finds the reports and claims that a viewer may see and puts them into the asked order. Each
 * finder first cuts the stored rows down by people, company or review step, then passes the rest
 * to select together with a reader. The reader derives status, searchable text, amount, submission
 * time and need for attention from a row, so that select can treat both kinds alike. A scope wider
 * than the viewer's permission ends in Misuse before any row is read.
 */
import { type Day, dayOf } from '../days.ts';
import { getPerson, type Person, subordinatesOf } from '../people.ts';
import { Misuse } from '../Refusal.ts';
import type { World } from '../World.ts';
import { searchable } from '../words.ts';
import { isComplete, warningsOf } from './spendPolicy.ts';
import { claimStatus, stepsOf } from './spendRecords.ts';
import {
  claimsOf,
  listClaims,
  listReports,
  type SpendClaim,
  type SpendReport,
  totalOf,
} from './spendStore.ts';

type SpendScope = 'myself' | 'myself_subordinates' | 'all';

/**
 * An empty list, an empty search or an undefined bound leaves the rows as they are; only values
 * that are set narrow the result.
 */
export type SpendFilter = {
  scope: SpendScope;
  statuses: string[];
  search: string;
  personIds: number[];
  requesterId: number | undefined;
  needsAttention: boolean;
  /**
   * Both bounds are for the amount, not for a date, and both are inclusive.
   */
  from: number | undefined;
  to: number | undefined;
  createdFrom: Day | undefined;
  submittedFrom: Day | undefined;
  sortBy: 'updated_at' | 'created_at' | 'requested_amount' | 'amount';
  order: 'asc' | 'desc';
};

type ReportFilter = SpendFilter & { payrollSync: string[]; accountingSync: string[] };

type ClaimFilter = SpendFilter & {
  categoryIds: number[];
  reportId: number | undefined;
  isInReport: boolean | undefined;
};

/**
 * A permission may be one scope, several or absent. An absent one becomes an empty list and so
 * holds nothing.
 */
const holds = (permission: string | string[] | undefined, scopes: string[]) =>
  [permission ?? []].flat().some((scope) => scopes.includes(scope));

/**
 * Any one of these lets a viewer look beyond their own records, both for the team scope and for
 * extra people under 'myself'.
 */
const TEAM = ['all', 'subordinates', 'myself_subordinates', 'group'];

/**
 * The people whose records somebody sees in a scope. The client must not ask for more than its
 * permissions allow.
 */
function peopleIn(
  world: World,
  viewer: Person,
  { scope, personIds }: SpendFilter,
  permission: string,
) {
  const scopes = viewer.permissions[permission];
  if (scope === 'myself') {
    // To add claims to somebody else's report, the client asks for the claims of the report's
    // owner.
    const covered = holds(scopes, ['all'])
      ? personIds
      : personIds.filter((id) => subordinatesOf(world, viewer).some((one) => one.id === id));
    // The viewer is always in the set. If viewer 7 may see the team and asks for 8 and 9, of whom
    // only 8 is a subordinate, the set is 7 and 8. Without a team permission it is 7 alone.
    return new Set([viewer.id, ...(holds(scopes, TEAM) ? covered : [])]);
  }
  if (scope === 'all') {
    if (!holds(scopes, ['all'])) throw new Misuse(`${permission} does not cover everybody`);
    // Null stands for no limit by person. The finders test for it before they look into the set,
    // and still keep to the viewer's company.
    return null;
  }
  if (!holds(scopes, TEAM)) {
    throw new Misuse(`${permission} does not cover the team`);
  }
  return new Set([viewer, ...subordinatesOf(world, viewer)].map(({ id }) => id));
}

type Row = { personId: number; requesterId: number; createdAt: string; updatedAt: string };

/**
 * An empty list of allowed values means that the filter is off, not that nothing matches.
 */
const isOneOf = <Value>(allowed: Value[], value: Value) =>
  allowed.length === 0 || allowed.includes(value);

/** What lists of both kinds are narrowed and ordered by. */
function select<Record extends Row>(
  rows: readonly Record[],
  filter: SpendFilter,
  read: (row: Record) => {
    status: string;
    text: string;
    amount: number;
    submittedAt: string | null | undefined;
    needsAttention: boolean;
  },
): Record[] {
  // Only the search is lowercased here; the text is compared just as the reader gives it.
  const search = filter.search.toLowerCase();
  // Each row is read once and its derived values travel with it, so sorting by amount needs no
  // second reading. As map and filter make new arrays, the later sort doesn't reorder the store.
  // With submittedFrom set, a row that was never submitted drops out.
  const chosen = rows
    .map((row) => ({ row, ...read(row) }))
    .filter(
      ({ row, status, text, amount, submittedAt, needsAttention }) =>
        isOneOf(filter.statuses, status) &&
        isOneOf(filter.personIds, row.personId) &&
        isOneOf(filter.requesterId ? [filter.requesterId] : [], row.requesterId) &&
        text.includes(search) &&
        (!filter.needsAttention || needsAttention) &&
        amount >= (filter.from ?? 0) &&
        amount <= (filter.to ?? Number.POSITIVE_INFINITY) &&
        (!filter.createdFrom || dayOf(row.createdAt) >= filter.createdFrom) &&
        (!filter.submittedFrom || (submittedAt && dayOf(submittedAt) >= filter.submittedFrom)),
    );
  // The comparisons below are all ascending; a sign of -1 turns them round. Rows that compare as
  // equal keep their stored order in both directions.
  const sign = filter.order === 'asc' ? 1 : -1;
  // Times are compared as texts, which follows the clock only as long as they share one format and
  // offset.
  const compare = {
    updated_at: (one: Row, other: Row) => one.updatedAt.localeCompare(other.updatedAt),
    created_at: (one: Row, other: Row) => one.createdAt.localeCompare(other.createdAt),
  };
  const { sortBy } = filter;
  return chosen
    .sort(
      (one, other) =>
        sign *
        (sortBy === 'updated_at' || sortBy === 'created_at'
          ? compare[sortBy](one.row, other.row)
          : one.amount - other.amount),
    )
    .map(({ row }) => row);
}

/**
 * The company is that of the person the row belongs to, whoever raised it.
 */
const inCompany = (world: World, viewer: Person) => (row: Row) =>
  getPerson(world, row.personId).companyId === viewer.companyId;

/**
 * Takes the world first, so that select can call the result with just a report. A report without
 * claims needs no attention, since every holds for an empty list.
 */
const readReport = (world: World) => (report: SpendReport) => {
  const claims = claimsOf(world, report);
  return {
    status: report.status,
    text: searchable(report.title),
    amount: totalOf(world, report),
    submittedAt: report.submittedAt,
    needsAttention: !claims.every(isComplete) || claims.some((each) => warningsOf(each).length > 0),
  };
};

/**
 * A row is visible if either its person or its requester is in the set, so a viewer also finds
 * what they raised for somebody else.
 */
export function findReports(world: World, viewer: Person, filter: ReportFilter): SpendReport[] {
  const people = peopleIn(world, viewer, filter, 'view_reports');
  const rows = listReports(world)
    .filter(inCompany(world, viewer))
    .filter(
      ({ personId, requesterId }) => !people || people.has(personId) || people.has(requesterId),
    )
    .filter(
      ({ payrollSync, accountingSync }) =>
        isOneOf(filter.payrollSync, payrollSync) && isOneOf(filter.accountingSync, accountingSync),
    );
  return select(rows, filter, readReport(world));
}

/** All reports that somebody had or has to review, whatever their outcome. */
export function findApprovables(world: World, viewer: Person, filter: SpendFilter): SpendReport[] {
  // Being the assignee of a step is what admits a report here; the scope and the viewer's
  // permissions are not consulted. A step that still waits for its turn doesn't count. Steps of
  // earlier requests do, because stepsOf joins all requests of a report.
  const rows = listReports(world).filter((report) =>
    stepsOf(world, report).some(
      ({ assigneeId, status }) =>
        assigneeId === viewer.id && (status === 'Pending' || status === 'Approved'),
    ),
  );
  return select(rows, filter, readReport(world));
}

export function findClaims(world: World, viewer: Person, filter: ClaimFilter): SpendClaim[] {
  // A given reportId switches off the check by people, while the limit to the viewer's company
  // stays.
  const { reportId, isInReport } = filter;
  // Whoever may open a report sees what is in it.
  const people = reportId === undefined ? peopleIn(world, viewer, filter, 'view_claims') : null;
  // An undefined isInReport keeps loose and attached claims alike; true and false pick one kind. A
  // claim without a category passes only while no category is asked for.
  const rows = listClaims(world)
    .filter(inCompany(world, viewer))
    .filter(
      ({ personId, requesterId }) => !people || people.has(personId) || people.has(requesterId),
    )
    .filter(
      (claim) =>
        (reportId === undefined || claim.reportId === reportId) &&
        (isInReport === undefined || (claim.reportId !== null) === isInReport) &&
        isOneOf<number | null>(filter.categoryIds, claim.categoryId),
    );
  // An absent amount counts as 0, so such a claim is lost once from is above 0. The report is
  // looked up with find because a loose claim has none, which findReport would answer with
  // notFound.
  return select(rows, filter, (claim) => ({
    status: claimStatus(world, claim),
    text: searchable(claim.merchant ?? ''),
    amount: claim.amount ?? 0,
    submittedAt: listReports(world).find(({ id }) => id === claim.reportId)?.submittedAt,
    needsAttention: !isComplete(claim) || warningsOf(claim).length > 0,
  }));
}
