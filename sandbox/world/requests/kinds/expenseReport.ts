import { addReportComment, listReports } from '../../spending/spendStore.ts';
import type { World } from '../../World.ts';
import { type Written, words } from '../../words.ts';
import { defineKind } from '../RequestKind.ts';
import type { ServiceRequest } from '../ServiceRequest.ts';

export const REPORT_REQUEST = 'ExpenseReportRequest';

export type ReportFacts = {
  /** The expense report that is to be approved; a few old requests have none. */
  association_id: number | null;
  metadata: { title: Written; total_amount: number };
  total: number;
};

const reportOf = (world: World, { facts }: ServiceRequest<ReportFacts>) =>
  listReports(world).find(({ id }) => id === facts.association_id);

/** A report that was sent for review: its reviewers decide here or at the spend service. */
export const expenseReport = defineKind<ReportFacts>({
  type: REPORT_REQUEST,
  name: words('Expense report', 'تقرير مصروفات'),
  hasSecondApproval: true,
  isOffered: () => false,
  record: () => ({}),
  listedOnly: (_, { facts }) => facts,
  onApproved(world, request) {
    const report = reportOf(world, request);
    if (report) report.status = 'approved';
  },
  onRejected(world, request) {
    const report = reportOf(world, request);
    if (!report) return;
    report.status = 'rejected';
    const reason = request.comments.at(-1);
    if (reason) addReportComment(world, report, { id: reason.authorId }, reason.content);
  },
  onCancelled(world, request) {
    const report = reportOf(world, request);
    if (report) report.status = 'draft';
  },
});
