/*
 * Draws the corrections in the order of the list, each as a box with the person, the reason and
 * the time, followed by a vertical line.
 */
import { StyleSheet, View } from 'react-native';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { parseDate } from '@/utils/dateFormats';

type Props = { requestCorrection: RequestDetails['request_corrections'] };

/** Lists each time that the request was returned for correction, with the reason. */
export function ReturnForCorrectionSteps({ requestCorrection }: Props) {
  const { t } = useTranslation();
  // An absent list gives undefined and an empty one an empty array, so nothing is drawn in either
  // case.
  return requestCorrection?.map(({ employee, reason, time }, index) => {
    // Read only where `time` is set, so the result for a missing time never shows.
    const moment = parseDate(time);
    // The line follows the last box too and so leads on to what the parent puts below.
    return (
      <View key={index}>
        <View style={styles.box}>
          <View style={styles.texts}>
            <Typography variant="bodySmall">
              {`${t('returned_for_correction_by')} `}
              <Typography variant="labelSmall" appearance={null} style={styles.name}>
                {employee?.full_name_i18n}
              </Typography>
            </Typography>
            {reason ? (
              <Typography variant="bodySmall" appearance="secondary">{`"${reason}"`}</Typography>
            ) : null}
          </View>
          {time ? (
            <Typography variant="bodySmall" appearance="tertiary" align="right">
              {`${moment.date} - ${moment.time}`}
            </Typography>
          ) : null}
        </View>
        <View style={styles.connector} />
      </View>
    );
  });
}

/**
 * `marginStart` follows the writing direction, so the line stays near the start of the box in
 * Arabic as well.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: appColors.GRAY50,
  },
  texts: { flex: 1, gap: 4 },
  name: { color: appColors.PRIMARY600 },
  connector: { width: 2, height: 30, marginStart: 24, backgroundColor: appColors.GRAY500 },
});
