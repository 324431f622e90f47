import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import type { EverythingItemId } from './everythingItems';

/** Each item replaces the menu, so that going back doesn't return to it. */
export function useOpenEverythingItem() {
  const navigation = useAppNavigation();
  const user = useCurrentUser();
  const ways: Record<EverythingItemId, () => void> = {
    home: () => navigation.popTo('HomeScreen'),
    inbox: () => navigation.replace('NotificationScreenV2', { category_type: 'notifications' }),
    requests: () => navigation.popTo('RequestsTabsScreen', { resetRequests: true }),
    attendance: () => navigation.replace('AttendanceScreen', { user }),
    employees: () => navigation.replace('TeamScreenV2'),
    spendExpenses: () => navigation.popTo('SpendTabScreen'),
  };
  return (id: EverythingItemId) => ways[id]();
}
