import { Sheet } from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { findRequestForm } from '@/requests/form/requestForms';
import { formatAmount } from '@/utils/amounts';
import { getGeneration } from '../generations/useGeneration';
import { APP_ROUTES } from './appRoutes';

/**
 * Screens that most people open on each visit. They are loaded in advance, so that a press shows
 * the screen at once.
 */
export function getEverydayScreens() {
  const { tabs, everydayRoutes, getScreen } = getGeneration();
  return [
    tabs.HomeScreen(),
    Sheet,
    // Formats an amount once, because creating the number formatter would block a scrolling list.
    { preload: async () => formatAmount(0) },
    ...everydayRoutes.map((name) => getScreen(APP_ROUTES[name])()),
    // The forms of the default shortcuts.
    ...['leave', 'correction', 'excuse'].map(
      (request_type) => findRequestForm({ request_type })?.form ?? {},
    ),
  ];
}
