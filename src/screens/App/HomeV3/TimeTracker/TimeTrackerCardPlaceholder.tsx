import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { getErrorMessage } from '@/utils/errorMessages';

/** Stands where the state and the counter will be, and is as high. */
export function TimeTrackerCardPlaceholder({ error }: { error: unknown }) {
  const { t } = useTranslation();
  if (!error) {
    return (
      <>
        <Skeleton typographyVariant="titleMedium" borderRadius="m" style={styles.line} />
        <Skeleton borderRadius="m" style={styles.counter} />
      </>
    );
  }
  return (
    <View style={styles.block}>
      <Icon icon={IconEnum.CircleExclamation} size={8} appearance="stateDanger" />
      <Typography variant="titleMedium" appearance="tertiary" align="center" numberOfLines={2}>
        {getErrorMessage(error, t('label.please_try_again'))}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { height: 112, alignItems: 'center', justifyContent: 'center', gap: 8 },
  line: { width: 168, alignSelf: 'center' },
  counter: { width: 136, height: 40, marginTop: 16, marginBottom: 32, alignSelf: 'center' },
});
