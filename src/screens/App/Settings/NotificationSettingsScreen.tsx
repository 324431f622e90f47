/*
 * Lets the user turn kinds of notifications on and off, with one switch for each entry of a fixed
 * table. The same table draws the skeletons while loading and the switches afterwards, so both
 * have the same number and order. A switch shows the loaded value and sends its change as a
 * mutation; it keeps no state of its own here. Without any data, a failure fills the page and
 * offers a retry.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SwitchRowItem } from '@/components/fields/SwitchRowItem/SwitchRowItem';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { TopBar } from '@/components/frames/ScreenLayout/TopBar';
import { DetailRowSkeleton } from '@/components/lists/DetailRowItem/DetailRowSkeleton';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { toastFailure } from '@/components/messages/toastFailure';
import { useReloadFailure } from '@/components/messages/useReloadFailure';
import {
  type NotificationPreference,
  useChangeNotificationPreference,
  useNotificationPreferences,
} from '@/data/notifications/notificationPreferences';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import type { TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';

/**
 * The first item is both the key read from the loaded preferences and the key sent with a change,
 * so it has to match the data, whatever the title says: `updates` is shown under the label for
 * celebrations. The order here is the order on the screen.
 */
const SWITCHES: [NotificationPreference, title: TranslationKey, description?: TranslationKey][] = [
  ['announcements', 'label.announcements'],
  [
    'requests_and_tasks',
    'label.requests_and_tasks',
    'description.turn_notifications_on_or_off_as_required',
  ],
  ['updates', 'label.celebrations'],
];

export default function NotificationSettingsScreen() {
  const { t } = useTranslation();
  const { paddingBottom } = useSafeAreaStyles();
  const { data, isLoading, error, refetch } = useNotificationPreferences();
  // The second argument tells whether loaded values are still on display. With them, the switches
  // stay and `LoadFailure` isn't rendered; without them, it is.
  useReloadFailure(error, Boolean(data));
  // A change carries just the pressed key, for example `{ updates: false }`, and leaves the others
  // unmentioned. Its busy flag locks the whole list, not only the pressed switch.
  const change = useChangeNotificationPreference({ onError: toastFailure });
  return (
    <ScreenLayout
      topBarElement={
        <TopBar
          labelElement={
            <Typography variant="titleSmall" numberOfLines={2} style={layoutSharedStyles.flex}>
              {t('label.notifications_and_announcements_settings')}
            </Typography>
          }
        />
      }
    >
      <ScrollView contentContainerStyle={[styles.content, paddingBottom]}>
        {isLoading &&
          SWITCHES.map(([key]) => (
            <View key={key} style={styles.awaited}>
              <DetailRowSkeleton />
            </View>
          ))}
        {error && !data ? <LoadFailure error={error} onRetry={() => void refetch()} /> : null}
        {data &&
          SWITCHES.map(([key, title, description]) => (
            <SwitchRowItem
              key={key}
              title={t(title)}
              description={description && t(description)}
              checked={data[key]}
              // Changes are sent one at a time, so that a late response can't undo a later press.
              disabled={change.isBusy}
              onChange={(checked) => void change.mutate({ [key]: checked })}
            />
          ))}
      </ScrollView>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: layoutPadding, paddingTop: 4 },
  // As high as the switch that replaces it.
  awaited: { paddingTop: 18, paddingBottom: 2 },
});
