import { getKelvoWebAppUrl } from '@/core/company/getKelvoWebAppUrl';
import { share } from '@/platform/share';

export const EXPENSE_REPORT_WEB_PATH = 'expenses/reports/build_expense_report/';
export const EXPENSE_CLAIM_WEB_PATH = 'expenses/claims/details/';

/** The address of a spend page in the company's web front end, if it has one. */
export const getExpenseWebUrl = (path: string) =>
  getKelvoWebAppUrl(`/benefits_management/expense_management/${path}`);

/** Opens the system's share sheet with the web address of a claim or report. */
export async function shareExpenseLink(path: string): Promise<void> {
  const text = getExpenseWebUrl(path);
  if (text) await share.share({ text });
}
