import type { QueryClient } from '@tanstack/react-query';
import { Signal } from '@/platform/shared/Signal';
import { nameApproval, nameRow } from '../decidedNames';
import { type Decision, type RowChange, restDecided } from '../decisions';
import { findDecision, readDecision } from '../findDecision';
import { includesRecord, isSameRecord, RECENT } from '../isSameRecord';
import type { RequestApprovalItem } from '../RequestApprovalItem';
import type { RequestDetails } from '../RequestDetails';
import { isWaitingFor } from '../rights/isWaitingFor';
import { readRow } from './readRow';
import { findLists, getRows, type RequestPages, refreshRequestLists } from './refreshRequestLists';

/** Emits when a row on show turns out to be outdated. */
export const requestChanges = new Signal<[RowChange<RequestApprovalItem>]>();

/** Puts a new record into all lists, in the place of the old one. */
function replaceRow(queryClient: QueryClient, record: RequestApprovalItem): void {
  const name = nameRow(record);
  const replace = (row: RequestApprovalItem) => (nameRow(row) === name ? record : row);
  for (const { queryKey, state } of findLists(queryClient)) {
    queryClient.setQueryData<RequestPages>(
      queryKey,
      (data) =>
        data && {
          ...data,
          pages: data.pages.map((page) => ({ ...page, requests: page.requests?.map(replace) })),
        },
      // The other rows are as old as before.
      { updatedAt: state.dataUpdatedAt },
    );
  }
  requestChanges.emit({ record });
}

type Settings = {
  userId: number | undefined;
  /** In ms. A row that was requested so recently isn't requested again. */
  freshFor?: number;
};

/**
 * Whether a row still shows its request as it is. Otherwise the lists show the new record in the same
 * place, or what became of a request that no longer waits for this person.
 */
export async function checkRow(
  queryClient: QueryClient,
  item: RequestApprovalItem,
  { userId, freshFor = RECENT }: Settings,
): Promise<boolean | 'decided'> {
  const name = nameRow(item);
  const isSame = (row: RequestApprovalItem) => nameRow(row) === name;
  const isMeant = (row: RequestApprovalItem) => isSame(row) && isWaitingFor(row, userId);
  let found: Promise<Decision | undefined> | undefined;
  const find = () => {
    found ??= findDecision(nameApproval(item.id), item);
    return found;
  };
  // A report that was sent again is another request, so the old one doesn't tell.
  const isDecided = async () =>
    name === nameApproval(item.id) && Boolean(await find().catch(() => undefined));
  const record = await readRow(queryClient, isMeant, freshFor, isDecided);
  if (record) {
    if (isSameRecord(record.request, item.request)) return true;
    replaceRow(queryClient, record);
    return false;
  }
  const decision = await find().catch((failure) => {
    // This person may not read it any more. The row stays in its place until the next visit.
    restDecided(name);
    void refreshRequestLists(queryClient, isSame);
    throw failure;
  });
  // It still waits, but no list has it: the service refuses the decision itself if it has to.
  if (!decision) return true;
  requestChanges.emit({ name, decision });
  void refreshRequestLists(queryClient, isSame);
  return 'decided';
}

/**
 * Brings the row of an opened request up to date, so that the list is right when somebody returns to
 * it. `details` are those that were just loaded.
 */
export async function updateRow(
  queryClient: QueryClient,
  isMeant: (row: RequestApprovalItem) => boolean,
  { details, ...settings }: Settings & { details?: RequestDetails },
): Promise<void> {
  const rows = findLists(queryClient)
    .flatMap(getRows)
    .filter((one) => isMeant(one) && isWaitingFor(one, settings.userId));
  const [row] = rows;
  if (!row) return;
  const decision = details && readDecision(details, nameApproval(row.id));
  if (decision) {
    requestChanges.emit({ name: nameRow(row), decision });
    return;
  }
  // For many kinds, the details have all values of the row, so that no page has to be loaded.
  const outdated = rows.find(({ request }) => !details || !includesRecord(details, request));
  // When this fails, the row is checked before the next decision on it.
  if (outdated) await checkRow(queryClient, outdated, settings).catch(() => {});
}
