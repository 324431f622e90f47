import { StyleSheet, View } from 'react-native';
import type { SehaDetailRow } from '@/data/requests/seha/getSehaViewModel';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Separator } from '@/design-system/Separator/Separator';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

/** The medical report; what isn't as the employee asked is marked. */
export function SehaVerificationDetailRows({ rows }: { rows: readonly SehaDetailRow[] }) {
  const { t } = useTranslation();
  return (
    <View style={styles.rows}>
      {rows.map(({ label, value, isMismatch }, index) => (
        <View key={label} style={styles.rows}>
          {index > 0 ? <Separator /> : null}
          <View style={styles.row}>
            <Typography appearance="secondary" style={styles.label}>
              {t(label)}
            </Typography>
            <View style={styles.value}>
              {isMismatch ? (
                <Icon icon={IconEnum.TriangleExclamationSolid} appearance="stateWarning" size={4} />
              ) : null}
              <Typography variant="labelMedium" align="right" style={styles.text}>
                {value}
              </Typography>
            </View>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  label: { flexShrink: 1 },
  value: { flexDirection: 'row', alignItems: 'center', gap: 4, flexShrink: 1 },
  text: { flexShrink: 1 },
});
