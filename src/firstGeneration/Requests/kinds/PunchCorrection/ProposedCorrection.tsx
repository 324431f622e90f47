/*
 * Shows the clock-in and clock-out times that a correction proposes, one entry for each side that
 * has a time. The component first gathers the time and the log of each side into a list, then
 * draws a coloured side label and the punch's facts for each entry. If no side has a time, nothing
 * is drawn, not even the section's title.
 */
import { StyleSheet, View } from 'react-native';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { globalStyles } from '@/design-system/layout/globalStyles';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { DeviceTypeView } from '@/requests/kinds/PunchCorrection/DeviceTypeView/DeviceTypeView';
import type {
  PunchCorrectionFacts,
  PunchLog,
} from '@/requests/kinds/PunchCorrection/punchCorrectionProperties';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import { DetailsSection } from '../../details/DetailsSection';
import { getReportingMethodLabelAndIcon } from './getReportingMethodLabelAndIcon';

/** The punch times that an approval would put into the record, each with its source and place. */
export function ProposedCorrection({ correction }: { correction: Partial<PunchCorrectionFacts> }) {
  const { t } = useTranslation();
  // The fixed order puts 'in' above 'out'. The const assertion keeps the two literal types, so
  // that `${side}_time` is checked as in_time or out_time. A side without a time is left out even
  // if it has a log.
  const punches = (['in', 'out'] as const).flatMap((side) => {
    const time = correction[`${side}_time`];
    return time ? [{ side, time, log: correction[`${side}_time_log`] }] : [];
  });
  if (punches.length === 0) return null;
  // The divider belongs to the entry below it, so a correction with a single punch has none.
  return (
    <DetailsSection title={t('proposed_correction_time')}>
      {punches.map(({ side, time, log }, index) => (
        <View key={side} style={styles.entry}>
          {index > 0 ? <View style={globalStyles.borderView} /> : null}
          <View style={styles.punch}>
            <PunchLogView isIn={side === 'in'} logType={t(side)} />
            <Punch time={time} log={log} />
          </View>
        </View>
      ))}
    </DetailsSection>
  );
}

/**
 * Gets its label already translated; isIn decides only the colour of the dot.
 */
function PunchLogView({ isIn, logType }: { isIn: boolean; logType: string }) {
  const { theme } = useAppContext();
  const color = isIn ? appColors.Success500 : appColors.Warning500;
  return (
    <View style={[styles.side, { borderColor: theme.GRAY300 }]}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <CustomText text={logType} style={TextStyles(theme).textMedium14GRAY700} />
    </View>
  );
}

/**
 * The log may be missing: the time is then still shown, with the manual icon and the label for a
 * manual entry, and the lines for additional information and place are left out.
 */
function Punch({ time, log }: { time: string; log: PunchLog | null | undefined }) {
  const { t } = useTranslation();
  const text = TextStyles(useAppContext().theme);
  // Passes the translator of the hook, because the helper would otherwise use the one of the i18n
  // module.
  const { icon, title } = getReportingMethodLabelAndIcon(log, t);
  return (
    <View style={styles.facts}>
      <View style={styles.row}>
        <CustomText text={keepLeftToRight(time)} style={text.textBold16Black} />
        <DeviceTypeView Icon={icon} typeText={title} />
      </View>
      {log?.additional_info ? (
        <CustomText text={log.additional_info} style={text.textRegular12Gray700} />
      ) : null}
      {log?.location?.name ? (
        <View style={styles.row}>
          <IconCreator Icon={drawings.mapMarker} size={16} />
          <CustomText text={log.location.name} style={text.textRegular12Gray700} />
        </View>
      ) : null}
    </View>
  );
}

/**
 * In the punch row, `facts` takes the width that the side label leaves, so long texts wrap there.
 * Without alignSelf, the label's border would stretch to the full height of the row.
 */
const styles = StyleSheet.create({
  entry: { gap: 16 },
  punch: { flexDirection: 'row', gap: 12 },
  side: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 5,
    minHeight: 24,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 6,
  },
  dot: { width: 6, height: 6, borderRadius: 3 },
  facts: { flex: 1, gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
