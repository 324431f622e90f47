/*
 * Shows the card of a shift, followed by a box for each group of its rules. `getShiftRules`
 * supplies the translated texts, and `Rule` decides only by position which parts stand out. The
 * wording and the emphasis of a line therefore depend on the order of its parts. Shifts with an
 * `open_shift_type` have no footnote.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { ShiftCard } from '@/components/lists/ShiftCard/ShiftCard';
import type { AttendanceShiftRecord } from '@/data/attendance/AttendanceRecordsData';
import { appColors } from '@/design-system/palette/appColors';
import { getColors } from '@/design-system/palette/attendanceColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { keepTogether } from '@/utils/keepTogether';
import { getShiftLine } from '../getShiftLine';
import { getShiftRules, type RuleLine } from './getShiftRules';

/** Explains when punches are possible in a shift. */
export function ShiftRuleModalContentView({ shiftDetail }: { shiftDetail: AttendanceShiftRecord }) {
  const { t } = useTranslation();
  // Titles and joined lines serve as React keys, so titles must differ within a shift and lines
  // within a box. `Rule` trims each part and adds one space after it. An empty first part writes
  // nothing, which lets a line begin with emphasis: ['', 'Flexible', 'shift'] reads "Flexible
  // shift" with the first word emphasised.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <ShiftCard
        {...getColors(shiftDetail.color)}
        timeDuration={getShiftLine(shiftDetail, t)}
        startTime={shiftDetail.shift_duration}
        hideOption
      />
      {getShiftRules(shiftDetail, t).map(({ title, lines }) => (
        <View key={title} style={styles.box}>
          <Typography variant="titleSmall">{title}</Typography>
          {lines.map((line) => (
            <Rule key={line.join()} line={line} />
          ))}
        </View>
      ))}
      {shiftDetail.open_shift_type ? null : (
        <Typography variant="bodySmall" appearance="tertiary" style={styles.footnote}>
          {t('shift_rule_text')}
        </Typography>
      )}
    </ScrollView>
  );
}

/** Every second part of a line is emphasised. */
const Rule = ({ line }: { line: RuleLine }) => (
  <View style={styles.rule}>
    <Typography appearance="secondary">•</Typography>
    <Typography appearance="secondary" style={styles.text}>
      {line.map((part, index) =>
        index % 2 === 0 ? (
          part && `${part.trim()} `
        ) : (
          <Typography key={part} variant="titleSmall">
            {`${keepTogether(part.trim())} `}
          </Typography>
        ),
      )}
    </Typography>
  </View>
);

/**
 * `text` takes the width beside the bullet, so wrapped lines start under the text and not under
 * the bullet.
 */
const styles = StyleSheet.create({
  content: { gap: 12, padding: 16 },
  box: { gap: 8, padding: 12, borderRadius: 8, backgroundColor: appColors.GRAY100 },
  rule: { flexDirection: 'row', gap: 8 },
  text: { flex: 1 },
  footnote: { paddingTop: 12, borderTopWidth: 1, borderTopColor: appColors.BORDER },
});
