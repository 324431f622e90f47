import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import type { EverythingItemId } from './everythingItems';

/**
 * The menu closes before the item's screen opens, so that going back doesn't return to it. The
 * screen from which the menu was opened is then shown again, instead of a second one above it.
 */
export function useOpenEverythingItem() {
  const { goBack, navigate } = useAppNavigation();
  const user = useCurrentUser();
  const ways: Record<EverythingItemId | 'profile', () => void> = {
    profile: () => navigate('ProfileScreen', { userData: user }),
    home: () => navigate('HomeScreen'),
    inbox: () => navigate('NotificationScreenV2', { category_type: 'notifications' }),
    requests: () => navigate('RequestsTabsScreen', { resetRequests: true }),
    attendance: () => navigate('AttendanceScreen', { user }),
    employees: () => navigate('TeamScreenV2'),
    spendExpenses: () => navigate('SpendTabScreen'),
  };
  return (id: keyof typeof ways) => {
    goBack();
    ways[id]();
  };
}
