/*
 * Finds one expense report of the employee through the API and returns its id with functions bound
 * to it, so that a test can change the report without touching the screen; `add` and
 * `addIncomplete` both look up unattached claims and pass their ids to `act`.
 */
import type { JourneyWorld } from './world.ts';

type Row = { id: number; title?: string; valid?: { value: boolean } };
type Lists = Record<'expense_reports' | 'expense_claims', Row[]>;

/** Returns functions with which the employee changes the report "Design conference, Dubai". */
export async function findReport(world: JourneyWorld) {
  const ask = <Data>(path: string, body?: object) =>
    world.ask<Data>('employee', `/spend/spend_management/v1/${path}`, body);
  const { expense_reports } = await ask<Lists>('expense_reports?scope=myself&page=1&per_page=50');
  // The lookup runs once and reads the first 50 reports, so each returned function keeps working
  // on this same id.
  const id = expense_reports.find(({ title }) => title === 'Design conference, Dubai')?.id;
  const act = (action: string, body = {}) => ask(`expense_reports/${id}/${action}?`, body);
  const add = async (merchant: string) => {
    const free = `scope=myself&is_attached_to_expense_report=false&merchant=${merchant}`;
    const { expense_claims } = await ask<Lists>(`expense_claims?${free}&page=1&per_page=9`);
    // Order matters: the report is recalled before the claims are attached, and submitted last.
    await act('recall');
    await act('attach_claims', { expense_claim_ids: expense_claims.map((claim) => claim.id) });
    await act('submit');
  };
  /** Adds a claim that lacks details to the draft. */
  const addIncomplete = async () => {
    const path = 'expense_claims?scope=myself&is_attached_to_expense_report=false';
    const { expense_claims } = await ask<Lists>(`${path}&page=1&per_page=50`);
    // A claim without `valid` counts as incomplete too, just like one whose value is false.
    const claimId = expense_claims.find(({ valid }) => !valid?.value)?.id;
    await act('attach_claims', { expense_claim_ids: [claimId] });
    return claimId;
  };
  return { id, act, add, addIncomplete };
}
