import { ScrollView, StyleSheet, View } from 'react-native';
import { lazyView } from '@/core/loading/lazyView';
import { useTranslation } from '@/i18n/useTranslation';
import { ScreenFallback } from '../../frames/ScreenFallback/ScreenFallback';
import { PickerSheet } from '../../sheets/PickerSheet/PickerSheet';
import type { Bounds } from './calendarCells';

type Props = Bounds & {
  isVisible: boolean;
  title?: string;
  /** The date chosen so far; without it the calendar opens on today. */
  date?: Date;
  onConfirm: (date: Date) => void;
  onClose: () => void;
};

// Loaded lazily: no screen shows a calendar before a field opens it.
const Calendar = lazyView(
  async () => ({ default: (await import('./Calendar')).Calendar }),
  (props) => (
    <View style={styles.awaited}>
      <ScreenFallback {...props} />
    </View>
  ),
);

/** The date picker of all fields. */
export function DatePicker({ isVisible, title, onConfirm, onClose, ...calendar }: Props) {
  const { t } = useTranslation();
  return (
    <PickerSheet
      isVisible={isVisible}
      title={title || t('placeholder.select_date')}
      onClose={onClose}
    >
      {/* A phone held sideways, or an enlarged page, has no room for all weeks. */}
      <ScrollView bounces={false} style={styles.room}>
        <Calendar
          {...calendar}
          onPick={(date) => {
            onConfirm(date);
            onClose();
          }}
        />
      </ScrollView>
    </PickerSheet>
  );
}

const styles = StyleSheet.create({
  room: { flexGrow: 0 },
  awaited: { height: 352 },
});
