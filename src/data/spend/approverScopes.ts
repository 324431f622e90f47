import { t } from '@/i18n/i18n';
import { toSentenceCase } from '@/utils/texts';
import {
  EXPENSE_APPROVAL_FILTER,
  EXPENSE_REPORT_APPROVAL_FILTER,
  getFilterArrayByType,
  type SpendFilterOption,
} from './spendFilterOptions';
import { ExpenseScope } from './spendStatuses';

type Scopes = readonly string[] | null | undefined;

/** Permissions have another name for the team's scope. */
const toExpenseScope = (scope: string) =>
  scope === 'subordinates' ? ExpenseScope.MYSELF_SUBORDINATES : scope;

/** The scopes from which an employee may choose; at least their own. */
export function filterApproverOptionsByScopes<Option extends { value: string }>(
  options: readonly Option[],
  scopes: Scopes,
): readonly Option[] {
  if (!scopes?.length || scopes.includes(ExpenseScope.ALL)) return options;
  const allowed = scopes.map(toExpenseScope);
  const kept = options.filter(({ value }) => allowed.includes(value));
  return kept.length > 0 ? kept : options.filter(({ value }) => value === ExpenseScope.MYSELF);
}

/**
 * The default scope: everybody's expenses, or else the employee's own, or else those of the team,
 * depending on the permissions.
 */
export function getDefaultApproverScope(scopes: Scopes): string {
  const { ALL, MYSELF, MYSELF_SUBORDINATES } = ExpenseScope;
  const [first] = scopes ?? [];
  if (!scopes || first === undefined) return MYSELF;
  return (
    [ALL, MYSELF, MYSELF_SUBORDINATES].find((scope) => scopes.includes(scope)) ??
    toExpenseScope(first)
  );
}

const SINGLE = { includeSelectAll: false, type: 'SINGLE_SELECTION' } as const;

/** The options for filtering by scope, with the default first, and by status. */
export function extraDataList(type: string, scopes: Scopes) {
  const options = filterApproverOptionsByScopes(getFilterArrayByType('approvers', type), scopes);
  const chosen = getDefaultApproverScope(scopes);
  const isChosen = ({ value }: { value: string }) => value === chosen;
  return {
    approvers: {
      ...SINGLE,
      noInitialSelected: false,
      selections: [...options.filter(isChosen), ...options.filter((option) => !isChosen(option))],
    },
    status: {
      ...SINGLE,
      noInitialSelected: true,
      selections: getFilterArrayByType('status', type),
    },
  };
}

function translateScope(options: readonly SpendFilterOption[], scope: string | null | undefined) {
  const known = options.find(({ value }) => value === scope?.toLowerCase());
  return known ? t(known.label) : scope;
}

export const getTranslatedReportScope = (scope: string | null | undefined) =>
  translateScope(EXPENSE_REPORT_APPROVAL_FILTER, scope);

export const getTranslatedClaimsScope = (scope: string | null | undefined) =>
  translateScope(EXPENSE_APPROVAL_FILTER, scope);

/** "IN_REVIEW" becomes "In_review". */
export const toCamelCase = <Text extends string | null | undefined>(text: Text) =>
  text ? toSentenceCase(text) : text;
