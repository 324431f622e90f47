import { useQuery } from '@tanstack/react-query';
import { apiGet } from '@/core/http/handleApi';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useCurrentUser } from '../session/useCurrentUser';
import { useExpensePermissions } from './useExpensePermissions';

/** Whether reports can reach the company's accounting system, for whoever may know. */
export function useIsAccountingConnected(enabled = true): boolean {
  const { canManageAllExpenseReports } = useExpensePermissions();
  const canAsk = useCurrentUser(
    (user) =>
      user?.organization?.spend_management?.sub_modules?.accounting_integration?.enabled === true &&
      Boolean(user.permission_scopes?.manage_integrations?.length),
  );
  const isAsked = enabled && canManageAllExpenseReports && canAsk;
  const { data } = useQuery({
    queryKey: QueryKeys.accounting.connectionStatus(),
    queryFn: async () => {
      type Answer = { data?: { connected?: boolean } };
      const address = 'finance/accounting/clients/connection_status';
      return (await apiGet<Answer>(address)).data?.connected === true;
    },
    enabled: isAsked,
  });
  // Others may have asked before, whose answer the cache still has.
  return isAsked && data === true;
}

export const OTHER_ALLOWANCES_PARAMS = {
  template: 'public',
  filters: { category_in: ['PayrunElement'] },
};

type TransactionType = { name?: string; name_i18n?: string; name_ar?: string; status?: string };

const isExpenseClaim = ({ name, name_i18n, name_ar }: TransactionType) =>
  name === 'Expense Claim' || name_i18n === 'Expense Claim' || name_ar === 'مطالبة مالية';

/** Whether the payroll pays expenses, for whoever manages all reports. */
export function useExpenseClaimSyncVisibility(enabled = true): boolean {
  const isAsked = useExpensePermissions().canManageAllExpenseReports && enabled;
  const { data } = useQuery({
    queryKey: QueryKeys.finance.transactionTypes(OTHER_ALLOWANCES_PARAMS),
    queryFn: async () => {
      type Answer = { data?: { payroll_transaction_types?: TransactionType[] } };
      const address = '/finance/payroll_transaction_types';
      const { data: answer } = await apiGet<Answer>(address, { params: OTHER_ALLOWANCES_PARAMS });
      return answer?.payroll_transaction_types ?? [];
    },
    enabled: isAsked,
  });
  return isAsked && data?.find(isExpenseClaim)?.status?.toLowerCase() === 'active';
}
