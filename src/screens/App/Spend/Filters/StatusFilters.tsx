/*
 * Builds the status section and, where they apply, the accounting and payroll sync sections. For
 * the review list the first section is a lone checkbox for what needs attention; for other kinds
 * it is a single choice between all, the loaded statuses and needs attention. That single choice
 * is stored in three draft fields, which `choose` keeps consistent. The sync sections allow
 * several values each and are toggled independently of the status.
 */
import { useExpenseFilterData } from '@/data/spend/referenceReads';
import type { SpendOption } from '@/data/spend/SpendReference';
import {
  useExpenseClaimSyncVisibility,
  useIsAccountingConnected,
} from '@/data/spend/syncVisibility';
import { useTranslation } from '@/i18n/useTranslation';
import { toggleValue } from '@/utils/collections';
import type { FilterBodyProps } from './FilterBodyProps';
import { type FilterSection, FilterSections } from './FilterSections';

type SyncField = 'accountingSync' | 'payrollSync';

export function StatusFilters({ draft, change, search, kind }: FilterBodyProps) {
  const { t, tText } = useTranslation();
  const isReview = kind === 'review';
  // False for the review list, whose only status option is built here and needs no loaded data.
  const { data, isLoading, error, refetch } = useExpenseFilterData(!isReview);
  // An error counts only while there is no data. If a later refetch fails, the options that were
  // already loaded stay without a failure message.
  const failure = error && !data ? { error, onRetry: () => void refetch() } : undefined;
  const { needsAttention, statusAll, status } = draft;
  // Only the lists with everybody's reports can be filtered by their sync status.
  const hasSync = draft.payrollSync !== undefined;
  const { isAccountingConnected, isLoadingStatus } = useIsAccountingConnected({ enabled: hasSync });
  const { showSyncWithPayroll } = useExpenseClaimSyncVisibility({ enabled: hasSync });

  const attention = {
    key: 'needs_attention',
    label: t('spend.label.needs_attention'),
    isChosen: needsAttention,
  };
  // Clears all three fields before setting the pressed one, so that two options can't be chosen at
  // once. For example, `choose({ needsAttention: true })` also sets `statusAll` to false and
  // `status` to ''. `chosen` has to be spread last, or the cleared values would overwrite it.
  const choose = (chosen: { needsAttention?: boolean; statusAll?: boolean; status?: string }) =>
    change({ needsAttention: false, statusAll: false, status: '', ...chosen });
  // Every kind other than 'claim' takes the report statuses. The list is empty until the data is
  // there.
  const statuses = (kind === 'claim' ? data?.expense_claim : data?.expense_report)?.statuses ?? [];
  const title = t('spend.label.report-expense_status');

  const getSync = (
    field: SyncField,
    label: string,
    options: SpendOption[] = [],
  ): FilterSection => ({
    title: label,
    choices: options.map(({ value, label_i18n }) => ({
      key: value,
      label: tText(label_i18n),
      isChosen: Boolean(draft[field]?.includes(value)),
      // Only the field that was passed in is written, so changing one sync filter leaves the other
      // and the status alone.
      onPress: () => change({ [field]: toggleValue(draft[field], value) }),
    })),
  });
  // Both are undefined until the data arrives, and `getSync` then falls back to no options.
  const { accounting_sync_statuses, payroll_sync_statuses } = data?.expense_report ?? {};

  return (
    <FilterSections
      search={search}
      sections={[
        isReview
          ? {
              title,
              choices: [
                { ...attention, onPress: () => change({ needsAttention: !needsAttention }) },
              ],
            }
          : {
              title,
              isSingle: true,
              isLoading,
              failure,
              choices: [
                {
                  key: 'all',
                  label: t('spend.label.all'),
                  isChosen: !needsAttention && (statusAll === true || !status),
                  // Pressing this sets `statusAll`, but the option is also marked when no status
                  // is set at all. A draft with `statusAll` false, an empty `status` and no need
                  // for attention therefore shows "all" as chosen, so the group isn't left without
                  // a mark.
                  onPress: () => choose({ statusAll: true }),
                },
                ...statuses.map(({ value, label_i18n }) => ({
                  key: value,
                  label: tText(label_i18n),
                  isChosen: !needsAttention && !statusAll && status === value,
                  // `statusAll` becomes false here, which the mark above depends on: while it is
                  // true, a status isn't shown as chosen even if `status` holds its value.
                  onPress: () => choose({ status: value }),
                })),
                { ...attention, onPress: () => choose({ needsAttention: true }) },
              ],
            },
        isAccountingConnected &&
          getSync('accountingSync', t('spend.label.accounting_sync'), accounting_sync_statuses),
        // Hidden until the section above is known, which would push this one down.
        !isLoadingStatus &&
          showSyncWithPayroll &&
          getSync('payrollSync', t('spend.label.payroll_sync'), payroll_sync_statuses),
      ]}
    />
  );
}
