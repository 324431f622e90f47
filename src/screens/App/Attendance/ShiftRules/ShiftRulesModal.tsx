/*
 * Puts the rules of a shift into a sheet with an icon and a title.
 */
import { PickerSheet } from '@/components/sheets/PickerSheet/PickerSheet';
import type { AttendanceShiftRecord } from '@/data/attendance/AttendanceRecordsData';
import { images } from '@/design-system/images/images';
import { useTranslation } from '@/i18n/useTranslation';
import { ShiftRuleModalContentView } from './ShiftRuleModalContentView';

/**
 * Visibility depends on `showShiftRule` alone. `shift` may be missing even then, and the sheet
 * gets its title but no content.
 */
type Props = { showShiftRule: boolean; shift?: AttendanceShiftRecord; onClose: () => void };

export function ShiftRulesModal({ showShiftRule, shift, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <PickerSheet
      isVisible={showShiftRule}
      icon={images.shiftRuleIcon}
      title={t('shift_rules')}
      onClose={onClose}
    >
      {shift ? <ShiftRuleModalContentView shiftDetail={shift} /> : null}
    </PickerSheet>
  );
}
