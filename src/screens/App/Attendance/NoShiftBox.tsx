/*
 * Fills a DashedBox with a picture and the message that no shift was scheduled on this day.
 */
import { StyleSheet } from 'react-native';
import { noShift } from '@/design-system/images/illustrations/noShift';
import { Picture } from '@/design-system/images/Picture';
import { useTranslation } from '@/i18n/useTranslation';
import { DashedBox } from './DashedBox';

/** Shown in a list for a day without a shift. */
export function NoShiftBox() {
  const { t } = useTranslation();
  return (
    <DashedBox text={t('no_shift_was_scheduled_on_this_day')}>
      <Picture source={noShift} style={styles.picture} />
    </DashedBox>
  );
}

/**
 * The fixed size reserves the picture's place inside the box.
 */
const styles = StyleSheet.create({ picture: { width: 72, height: 56 } });
