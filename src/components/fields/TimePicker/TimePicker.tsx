import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { useTranslation } from '@/i18n/useTranslation';
import { device } from '@/platform/device';
import { PickerSheet } from '../../sheets/PickerSheet/PickerSheet';
import { TimeWheel } from './TimeWheel';

type Props = {
  isVisible: boolean;
  title?: string;
  /** The time at which the wheels start. */
  time: Date;
  /**
   * For times of day: uses AM and PM if the device is set to it. By default, hours run to 23, as
   * durations need.
   */
  is12Hours?: boolean;
  onConfirm: (time: Date) => void;
  onClose: () => void;
};

/** The picker of all fields for a time of day or for a duration of less than a day. */
export function TimePicker({ isVisible, title, onClose, ...wheels }: Props) {
  const { t } = useTranslation();
  return (
    <PickerSheet isVisible={isVisible} title={title || t('time')} onClose={onClose}>
      <Wheels {...wheels} onClose={onClose} />
    </PickerSheet>
  );
}

function Wheels({ time, is12Hours, onConfirm, onClose }: Omit<Props, 'isVisible' | 'title'>) {
  const { t } = useTranslation();
  const [value, setValue] = useState(time);
  return (
    <View style={styles.content}>
      <TimeWheel value={value} onChange={setValue} is12Hours={is12Hours && device.usesHalfDays()} />
      <View style={styles.buttons}>
        <Button variant="secondary" text={t('cancel')} onPress={onClose} style={styles.button} />
        <Button
          text={t('confirm')}
          onPress={() => {
            onConfirm(value);
            onClose();
          }}
          style={styles.button}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, paddingBottom: 0, gap: 16 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
