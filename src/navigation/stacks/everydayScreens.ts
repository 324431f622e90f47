import { Sheet } from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { findRequestForm } from '@/requests/form/requestForms';
import { formatAmount } from '@/utils/amounts';
import { getGeneration } from '../generations/useGeneration';
import { APP_ROUTES } from './appRoutes';

/** What most visits open. Fetched ahead, so that a press is answered by the screen itself. */
export function getEverydayScreens() {
  const { tabs, everydayRoutes, getScreen } = getGeneration();
  return [
    tabs.HomeScreen(),
    Sheet,
    // The first amount makes the formatter, which would hold up a list that scrolls.
    { preload: async () => formatAmount(0) },
    ...everydayRoutes.map((name) => getScreen(APP_ROUTES[name])()),
    // The forms behind the shortcuts that everybody starts with.
    ...['leave', 'correction', 'excuse'].map(
      (request_type) => findRequestForm({ request_type })?.form ?? {},
    ),
  ];
}
