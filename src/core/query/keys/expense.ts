/*
 * Builds the cache keys for expense claims, reports and their form data. Lists carry their filter
 * object as the last part, and single records their id. Most share the prefix "expenses", so that
 * one invalidation reaches them together.
 */
import type { Id, KeyRecord } from './KeyParts';

export const expense = {
  all: () => ['expenses'] as const,
  // Passing `{}` when invalidating matches the claim lists with any filter.
  expenseClaims: (list: KeyRecord) => ['expenses', 'expenseClaims', list] as const,
  expenseApprovableClaims: (list: KeyRecord) =>
    ['expenses', 'expenseApprovableClaims', list] as const,
  spendCategories: () => ['expenses', 'spendCategories'] as const,
  draftExpenseClaims: (list: KeyRecord) => ['expenses', 'draftExpenseClaims', list] as const,
  // The id is used as given, so the claims 12 and '12' have separate entries.
  editExpenseClaims: (claimId: Id) => ['expenses', 'editExpenseClaims', claimId] as const,
  // The flag is part of the key, so the results for enabled and disabled are cached apart.
  currencyData: (isEnabled: boolean) => ['expenses', 'currencyData', isEnabled] as const,
  filterData: () => ['expenses', 'filterData'] as const,
  /**
   * Without the prefix "expenses", because a changed claim doesn't change the list of employees.
   */
  allEmployeeData: () => ['allEmployeeData'] as const,
  // The order of the currencies counts: ['SAR', 'USD'] and ['USD', 'SAR'] are different keys.
  fixRatesData: (
    isEnabled: boolean,
    inputCurrencies: readonly string[],
    outputCurrencies: readonly string[],
  ) => ['expenses', 'fixRatesData', isEnabled, inputCurrencies, outputCurrencies] as const,
  draftExpenseReports: (list: KeyRecord) => ['expenses', 'draftExpenseReports', list] as const,
  // Some links contain the id as a string.
  editExpenseReport: (reportId: Id) => ['expenses', 'editExpenseReport', String(reportId)] as const,
  expenseReportApprovals: (reportId: Id) =>
    ['expenses', 'expenseReportApprovals', reportId] as const,
  getApplicableApprovals: (reportId: Id) =>
    ['expenses', 'getApplicableApprovals', reportId] as const,
  expenseReportComments: (reportId: Id) => ['expenses', 'expenseReportComments', reportId] as const,
  expenseReports: (list: KeyRecord) => ['expenses', 'expenseReports', list] as const,
  expenseClaimWithReport: (list: KeyRecord) =>
    ['expenses', 'expenseClaimWithReport', list] as const,
};
