/*
 * Answers two yes-or-no questions about a company's setup: whether its accounting system is
 * connected, and whether its payroll has an active type for expense claims. Each hook first works
 * out from the employee's permissions whether it may ask, hands that to its query as `enabled`,
 * and reduces the response to a boolean. A missing answer counts as no.
 */
import { apiGet } from '@/core/http/handleApi';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';
import { useCurrentUser } from '../session/useCurrentUser';
import { useExpensePermissions } from './useExpensePermissions';

type Options = { enabled?: boolean };
type AccountingConnectionStatus = { connected?: boolean };

/**
 * Whether the company's accounting system is connected. Only requested for employees who may know.
 */
export function useIsAccountingConnected({ enabled = true }: Options = {}) {
  const { canManageAllExpenseReports } = useExpensePermissions();
  // Two conditions must hold: the organization has the accounting sub-module enabled, and the
  // employee has at least one `manage_integrations` scope. An empty scope list has length 0 and
  // counts as no permission.
  const isIntegrator = useCurrentUser(
    (user) =>
      user?.organization?.spend_management?.sub_modules?.accounting_integration?.enabled === true &&
      Boolean(user.permission_scopes?.manage_integrations?.length),
  );
  const canCheckAccountingStatus = canManageAllExpenseReports && isIntegrator;
  const isAsked = enabled && canCheckAccountingStatus;
  const { data, isLoading } = useQuery({
    queryKey: QueryKeys.accounting.connectionStatus(),
    queryFn: async () => {
      type Answer = { data?: AccountingConnectionStatus };
      const address = 'finance/accounting/clients/connection_status';
      // A query function may not resolve to undefined, which the query library treats as a
      // failure, so an answer without data becomes null.
      return (await apiGet<Answer>(address)).data ?? null;
    },
    enabled: isAsked,
  });
  // A disabled query still returns what another component has cached.
  const statusData = isAsked ? data : undefined;
  return {
    isAccountingConnected: statusData?.connected === true,
    statusData,
    isLoadingStatus: isLoading,
    canCheckAccountingStatus,
  };
}

export const OTHER_ALLOWANCES_PARAMS = {
  template: 'public',
  filters: { category_in: ['PayrunElement'] },
};

type PayrollTransactionType = {
  name?: string;
  name_i18n?: string;
  name_ar?: string;
  status?: string;
};

const useTransactionTypesLoad = (params: typeof OTHER_ALLOWANCES_PARAMS, enabled: boolean) =>
  useQuery({
    queryKey: QueryKeys.finance.transactionTypes(params),
    queryFn: async () => {
      type Answer = { data?: { payroll_transaction_types?: PayrollTransactionType[] } };
      const { data } = await apiGet<Answer>('/finance/payroll_transaction_types', { params });
      return data?.payroll_transaction_types ?? [];
    },
    enabled,
  });

/**
 * A match in one of the three name fields is enough, but it must be exact, including upper and
 * lower case.
 */
const isExpenseClaim = ({ name, name_i18n, name_ar }: PayrollTransactionType) =>
  name === 'Expense Claim' || name_i18n === 'Expense Claim' || name_ar === 'مطالبة مالية';

/**
 * Whether expenses are paid with the payroll. Only requested for employees who manage all reports.
 */
export function useExpenseClaimSyncVisibility({ enabled = true }: Options = {}) {
  const { canManageAllExpenseReports } = useExpensePermissions();
  const isAsked = enabled && canManageAllExpenseReports;
  const { data, isLoading } = useTransactionTypesLoad(OTHER_ALLOWANCES_PARAMS, isAsked);
  // Only the first matching type counts. A status of "Active" gives true through the lower-casing;
  // no list, no match or no status gives false. A cached list can make this true while nothing is
  // asked, which is why `showSyncWithPayroll` also tests `isAsked`.
  const isExpenseClaimTypeActive = data?.find(isExpenseClaim)?.status?.toLowerCase() === 'active';
  return {
    showSyncWithPayroll: isAsked && isExpenseClaimTypeActive,
    isLoading,
    canManageAllExpenseReports,
    isExpenseClaimTypeActive,
  };
}
