/*
 * Fills the upper part of the card while there is no data, with skeletons during loading and an
 * icon with a message after an error. Both variants have the same height, so that the buttons
 * below don't move.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { getErrorMessage } from '@/utils/errorMessages';
import { TimeTrackerStatusLine } from './TimeTrackerStatusLine';

/** Shown in place of status and counter, in the same height. */
export function TimeTrackerCardPlaceholder({ error }: { error: unknown }) {
  const { t } = useTranslation();
  // A missing error is taken to mean that the day is still loading.
  if (!error) {
    return (
      <>
        <TimeTrackerStatusLine>
          <Skeleton typographyVariant="titleMedium" borderRadius="m" style={styles.line} />
        </TimeTrackerStatusLine>
        <Skeleton borderRadius="m" style={styles.counter} />
      </>
    );
  }
  // An error without a message of its own falls back to a general text. Two lines at most fit the
  // fixed height.
  return (
    <>
      <TimeTrackerStatusLine>
        <Icon
          icon={IconEnum.CircleExclamation}
          size={8}
          appearance="stateDanger"
          style={layoutSharedStyles.selfCenter}
        />
      </TimeTrackerStatusLine>
      <View style={styles.failure}>
        <Typography variant="titleMedium" appearance="tertiary" align="center" numberOfLines={2}>
          {getErrorMessage(error) || t('label.please_try_again')}
        </Typography>
      </View>
    </>
  );
}

/**
 * The heights must stay equal: the skeleton takes 16 + 40 + 32 = 88, the failure 88 including its
 * padding, and the real counter 8 + 56 + 4 + 20 = 88.
 */
const styles = StyleSheet.create({
  line: { width: 168, alignSelf: 'center' },
  counter: { width: 136, height: 40, marginTop: 16, marginBottom: 32, alignSelf: 'center' },
  failure: { height: 88, paddingTop: 8 },
});
