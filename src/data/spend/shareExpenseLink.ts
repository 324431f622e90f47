import { getKelvoWebAppUrl } from '@/core/company/getKelvoWebAppUrl';
import { share } from '@/platform/share';

export const EXPENSE_REPORT_WEB_PATH = 'expenses/reports/build_expense_report/';
export const EXPENSE_CLAIM_WEB_PATH = 'expenses/claims/details/';

/** A page of spend in the web front end, where the company has one. */
export const getExpenseWebUrl = (path: string) =>
  getKelvoWebAppUrl(`/benefits_management/expense_management/${path}`);

/** Offers the address of a claim or a report in the web front end to other apps. */
export async function shareExpenseLink(path: string): Promise<void> {
  const text = getExpenseWebUrl(path);
  if (text) await share.share({ text });
}
