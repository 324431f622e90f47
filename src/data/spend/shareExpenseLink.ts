import { getKelvoWebAppUrl } from '@/core/company/getKelvoWebAppUrl';
import { share } from '@/platform/share';

export const EXPENSE_REPORT_WEB_PATH = 'expenses/reports/build_expense_report/';
export const EXPENSE_CLAIM_WEB_PATH = 'expenses/claims/details/';

/** Offers the address of a claim or a report in the web front end to other apps. */
export async function shareExpenseLink(path: string): Promise<void> {
  const text = getKelvoWebAppUrl(`/benefits_management/expense_management/${path}`);
  if (text) await share.share({ text });
}
