import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useThemedBackgroundStyles } from '@/design-system/layout/useThemedBackgroundStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { writeBareDay } from '@/utils/dateFormats';
import type { InfoChange } from './getInfoChanges';

/** What stands in a profile now, and what shall. */
export function InfoChangeItem({ labelKey, from, to, isPhoto }: Omit<InfoChange, 'key'>) {
  const { t } = useTranslation();
  const { themedStyles } = useThemedBackgroundStyles();
  const draw = (value: string, isNew: boolean) =>
    isPhoto ? (
      <Avatar size="l" variant={value ? 'image' : 'icon'} icon={IconEnum.User} source={value} />
    ) : (
      <Typography
        variant={isNew ? 'titleSmall' : 'bodyMedium'}
        appearance={isNew ? 'primary' : 'tertiary'}
      >
        {writeBareDay(value) || '--'}
      </Typography>
    );
  return (
    <View style={[styles.box, themedStyles.secondaryBG]}>
      <Typography variant="bodySmall" appearance="tertiary">
        {t(labelKey)}
      </Typography>
      <View style={styles.values}>
        <View style={styles.value}>{draw(from, false)}</View>
        <Icon icon={IconEnum.ArrowRight} size={4} flipForRTL />
        <View style={styles.value}>{draw(to, true)}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, padding: 12, borderRadius: 8 },
  values: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  value: { flex: 1 },
});
