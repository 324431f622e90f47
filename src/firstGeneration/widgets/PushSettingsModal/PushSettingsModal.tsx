/*
 * Shows a sheet with one switch for each setting that the caller passes in. The switches read
 * their position from the loaded preferences, and a press sends a change for that setting alone.
 * If nothing could be loaded, a message with a retry takes the place of the switches.
 */
import { StyleSheet, View } from 'react-native';
import { SwitchRowItem } from '@/components/fields/SwitchRowItem/SwitchRowItem';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { toastFailure } from '@/components/messages/toastFailure';
import { PickerSheet } from '@/components/sheets/PickerSheet/PickerSheet';
import {
  type NotificationPreference,
  useChangeNotificationPreference,
  useNotificationPreferences,
} from '@/data/notifications/notificationPreferences';
import { bell } from '@/design-system/images/glyphs/things';
import type { TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  title: TranslationKey;
  subtitle?: TranslationKey;
  /** The settings that can be switched here, with their labels. */
  options: readonly (readonly [NotificationPreference, TranslationKey])[];
};

/** The employee's settings for push messages. Each inbox shows its own selection. */
export function PushSettingsModal({ isVisible, onClose, title, subtitle, options }: Props) {
  const { t } = useTranslation();
  // An error counts only without data, so switches that are already shown stay when a later load
  // fails. Until there is data, they are off and disabled.
  const { data, error, refetch } = useNotificationPreferences();
  // One mutation serves all rows, so a change to one setting disables every switch until it is
  // done. The switches keep no position of their own that would have to be set back after a
  // failure.
  const change = useChangeNotificationPreference({ onError: toastFailure });
  return (
    <PickerSheet
      isVisible={isVisible}
      icon={bell}
      title={t(title).trim()}
      subtitle={subtitle && t(subtitle)}
      onClose={onClose}
    >
      <View style={styles.rows}>
        {error && !data ? (
          <LoadFailure isSmall error={error} onRetry={() => void refetch()} />
        ) : (
          options.map(([option, label]) => (
            <SwitchRowItem
              key={option}
              title={t(label)}
              checked={data?.[option] ?? false}
              // Changes are sent one at a time, so that a late response can't undo a later press.
              disabled={!data || change.isBusy}
              onChange={(isOn) => void change.mutate({ [option]: isOn })}
            />
          ))
        )}
      </View>
    </PickerSheet>
  );
}

const styles = StyleSheet.create({ rows: { paddingHorizontal: 16 } });
