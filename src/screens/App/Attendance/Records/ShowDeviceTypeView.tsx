/*
 * Shows one punch as a row of chips, an optional line of text and the place. The raw codes of the
 * record choose the icon and the colours, while the words in the chips come from its `_i18n`
 * fields. A punch outside the clocking window gets a warning icon instead of the chip with its
 * type. `getInformation` composes the line of text, and `PunchPlace` draws the position from the
 * same record.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import type { AttendanceLog } from '@/data/attendance/AttendanceLog';
import { drawings } from '@/design-system/images/drawings';
import { Picture } from '@/design-system/images/Picture';
import { appColors } from '@/design-system/palette/appColors';
import { getPunchStatusColor } from '@/design-system/palette/attendanceColors';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import type { Translate } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { PunchPlace } from './PunchPlace';

/**
 * The keys must equal `reporting_method` exactly. A method without an entry gets no icon, and its
 * chip shows the text alone.
 */
const METHOD_ICONS = new Map([
  ['biometric', drawings.biometric],
  ['geofencing', drawings.geofencing],
  ['manual', drawings.manual],
]);

/** How, by whom and where a punch was recorded. */
export function ShowDeviceTypeView({ punch }: { punch: AttendanceLog }) {
  const { t } = useTranslation();
  const { reporting_method, reporting_method_i18n, punch_type, punch_type_i18n } = punch;
  const icon = METHOD_ICONS.get(reporting_method ?? '');
  // Either colour may be missing. The chip or text then keeps its default style, because the style
  // arrays below skip false values.
  const { backgroundColor, textColor } = getPunchStatusColor(punch_type);
  const information = getInformation(punch, t);
  return (
    <>
      <View style={styles.row}>
        <View style={[styles.chip, styles.method]}>
          {icon ? <Picture source={icon} size={12} /> : null}
          <Typography variant="labelSmall" style={layoutSharedStyles.flexShrink}>
            {reporting_method_i18n}
          </Typography>
        </View>
        {punch.punche_inside_window ? (
          <View style={[styles.chip, !!backgroundColor && { backgroundColor }]}>
            <Typography variant="labelSmall" style={!!textColor && { color: textColor }}>
              {punch_type_i18n}
            </Typography>
          </View>
        ) : (
          <View role="img" aria-label={t('out_of_clocking_window')}>
            <Picture source={drawings.warningCircle} size={18} color={appColors.Error500} />
          </View>
        )}
      </View>
      {information ? (
        <Typography variant="bodySmall" appearance="tertiary">
          {information}
        </Typography>
      ) : null}
      <PunchPlace punch={punch} />
    </>
  );
}

function getInformation({ additional_info, manual_log_info }: AttendanceLog, t: Translate) {
  // Names and times are used only if the punch has both fields. With just one of them,
  // `additional_info` is returned as it is, and if that is empty the component leaves the line
  // out.
  if (!additional_info || !manual_log_info) return additional_info;
  const { created_by: author, created_at: time } = manual_log_info;
  const parts = [
    author && `${t('by')} : ${author}`,
    time && `${t('at')}: ${dayjs(time).format('D MMM, YYYY h:mm A')}`,
  ];
  // Author and time replace `additional_info` instead of following it. Missing parts are filtered
  // out first, so an author without a time leaves no stray comma. If both are missing, the
  // original text is used.
  return parts.filter(Boolean).join(', ') || additional_info;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 25,
    maxWidth: '100%',
  },
  method: { backgroundColor: appColors.GRAY100 },
});
