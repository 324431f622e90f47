/*
 * Lets the user tick request types and saves them as quick actions. Ticks are collected as local
 * changes on top of the stored selection and reach the store only on save, so leaving the screen
 * discards them. The available actions supply both the rows and the query state of the list.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaKeyboardFooter } from '@/components/frames/KeyboardFooter/SafeAreaKeyboardFooter';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { PagedList } from '@/components/lists/PagedList/PagedList';
import { QuickActionsEvents } from '@/components/lists/QuickActions/QuickActionsEvents';
import { useAvailableQuickActions } from '@/components/lists/QuickActions/useAvailableQuickActions';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAnalytics } from '@/core/telemetry/useAnalytics';
import { useQuickActionsStore } from '@/data/quickActions/useQuickActionsStore';
import { Button } from '@/design-system/Button/Button';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useTranslation } from '@/i18n/useTranslation';
import {
  QuickActionsSettingsItem,
  QuickActionsSettingsItemSkeleton,
} from './QuickActionsSettingsItem';

/** Widths of placeholders for names. */
const PLACEHOLDER_WIDTHS = ['30%', '50%', '20%', 100, 50] as const;

/** Chooses the requests that have a shortcut. */
export default function QuickActionsSettingsScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { trackEvent } = useAnalytics();
  const { quickActions, setActions } = useQuickActionsStore();
  const { actions, ...query } = useAvailableQuickActions();
  // Holds just the types touched on this screen. With "a" stored and "b" ticked it is { b: true },
  // and "a" still counts as chosen through the store.
  const [changes, setChanges] = useState<Partial<Record<string, boolean>>>({});
  // Needs ?? and not ||, because an explicit false has to win over a stored type that was
  // unticked.
  const isChosen = (type: string) => changes[type] ?? quickActions.includes(type);

  const save = () => {
    // Goes through the available actions, so the saved order is theirs and not the order of
    // ticking. A stored type that is no longer available is dropped.
    const chosen = actions.map(({ requestType }) => requestType).filter(isChosen);
    setActions(chosen);
    // Spreading the array gives an object with index keys, such as { 0: "a", 1: "b" }. The event
    // isn't awaited, so going back doesn't wait for it.
    void trackEvent(QuickActionsEvents.SetSettings, { ...chosen });
    navigation.goBack();
  };

  // Placeholder widths repeat by the remainder: with five widths, index 7 gives 7 % 5 = 2 and so
  // "20%".
  return (
    <ScreenLayout topBarLabel={t('quick_actions_add_new')}>
      <PagedList
        query={query}
        rows={actions}
        getKey={({ requestType }) => requestType}
        renderRow={({ requestType, titleI18nKey }) => (
          <QuickActionsSettingsItem
            label={t(titleI18nKey).trim()}
            value={isChosen(requestType)}
            onChange={(value) => setChanges({ ...changes, [requestType]: value })}
          />
        )}
        placeholder={(index) => (
          <QuickActionsSettingsItemSkeleton
            width={PLACEHOLDER_WIDTHS[index % PLACEHOLDER_WIDTHS.length]}
          />
        )}
        empty={{ title: t('no_requests_available') }}
        contentContainerStyle={styles.list}
      />
      <SafeAreaKeyboardFooter>
        <Button
          text={t('quick_actions_add_as')}
          // Saving before the list has loaded would remove all shortcuts.
          disabled={query.data === undefined}
          onPress={save}
        />
      </SafeAreaKeyboardFooter>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: layoutPadding } });
