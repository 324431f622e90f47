/*
 * Turns a pressed shortcut into a navigation and an analytics event. Both hooks get their
 * navigation method from `useOpenFromRow`, which picks it by the kind of navigator they are used
 * in.
 */
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAnalytics } from '@/core/telemetry/useAnalytics';
import { useTranslation } from '@/i18n/useTranslation';
import type { QuickActionEntry } from './QUICK_ACTIONS_DICT';
import { QuickActionsEvents } from './QuickActionsEvents';

/**
 * Opened from a screen of the stack, the new screen replaces that one. Opened from a tab, it is
 * pushed over the tabs.
 */
function useOpenFromRow() {
  // The navigator's state is read when the returned function is called, at the press, and not
  // during rendering.
  const navigation = useAppNavigation();
  return () => (navigation.getState().type === 'stack' ? navigation.replace : navigation.navigate);
}

export function useOpenQuickActionsSettings() {
  const getOpen = useOpenFromRow();
  return () => getOpen()('QuickActionsSettingsScreen');
}

export function useOpenQuickAction() {
  const { t } = useTranslation();
  const { trackEvent } = useAnalytics();
  const getOpen = useOpenFromRow();

  // `requestType` is checked first and decides even if `action` is set. An entry with neither
  // falls through to the settings screen, like 'add_new_action'.
  return ({ action, requestType, titleI18nKey }: QuickActionEntry) => {
    const open = getOpen();
    if (requestType) {
      const screenTitle = t(titleI18nKey).trim();
      open('RequestSubmissionScreen', { request_type: requestType, screenTitle });
      // Tracking starts after the navigation call and isn't awaited, so it doesn't delay the new
      // screen.
      void trackEvent(QuickActionsEvents.RequestClicked, { requestType });
    } else if (action === 'new_request') {
      open('RequestsV2CreateScreen');
      void trackEvent(QuickActionsEvents.NewRequestClicked);
    } else {
      open('QuickActionsSettingsScreen');
      void trackEvent(QuickActionsEvents.EditClicked);
    }
  };
}
