import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { ExpenseScope } from '@/data/spend/spendStatuses';
import { type SpendTab, useExpenseStore } from '@/data/spend/useExpenseStore';

/**
 * Stores the selected tab, whose filters the screen's button opens, and the scope for new claims
 * and reports. Mounting the tab isn't enough: that happens as soon as a swipe begins, and the
 * finger may still go back.
 */
export function useSelectedTab(tab: SpendTab, scope: ExpenseScope): void {
  const select = useExpenseStore((state) => state.setCurrentSelectedTab);
  const setScope = useExpenseStore((state) => state.setApprovalScope);
  // `useCallback` is needed because the navigator runs the effect again for each new function.
  useFocusEffect(
    useCallback(() => {
      select(tab);
      setScope(scope);
    }, [select, tab, setScope, scope]),
  );
}
