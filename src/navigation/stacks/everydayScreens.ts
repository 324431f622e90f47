import { Sheet } from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { findRequestForm } from '@/requests/form/requestForms';
import { getBottomTabsV2 } from '../tabs/getBottomTabsV2';
import { APP_ROUTES } from './appRoutes';

/** What most visits open. Fetched ahead, so that a press is answered by the screen itself. */
export const getEverydayScreens = () => [
  ...getBottomTabsV2({ hasSpend: false }).map(({ screen }) => screen()),
  Sheet,
  ...[
    APP_ROUTES.RequestsV2DetailsScreen,
    APP_ROUTES.RequestsV2CreateScreen,
    APP_ROUTES.RequestSubmissionScreen,
    APP_ROUTES.MoreScreen,
    APP_ROUTES.NotificationScreenV2,
    APP_ROUTES.ProfileScreen,
  ].map(({ screen, redesign = screen }) => redesign()),
  // The forms behind the shortcuts that everybody starts with.
  ...['leave', 'correction', 'excuse'].map(
    (request_type) => findRequestForm({ request_type })?.form ?? {},
  ),
];
