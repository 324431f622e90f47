/*
 * Requests the punches of one record and lists them in a sheet as a timeline of PunchEntry items.
 * The record's id forms the request, and the visibility goes both to the sheet and to useAnswer.
 * The answer feeds the count in the title, the warning about punches outside the window and the
 * list itself. Loading, failure and an empty answer have their own displays in the same scroll
 * area.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { EmptyList } from '@/components/lists/EmptyList/EmptyList';
import { Loader } from '@/components/messages/Loader/Loader';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { PickerSheet } from '@/components/sheets/PickerSheet/PickerSheet';
import { useAnswer } from '@/core/store/useAnswer';
import { getPunchesRecord } from '@/data/attendance/attendanceRequestActions';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { SCREEN_HEIGHT } from '@/design-system/layout/screenSize';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { PunchEntry } from './PunchEntry';

/**
 * `recordId` must be a real id, which RecordsTab ensures by mounting the sheet only when it has
 * one.
 */
type Props = { recordId: number; isVisible: boolean; onClose: () => void };

/** The sheet with all punches of a day. */
export function PunchesRecordModal({ recordId, isVisible, onClose }: Props) {
  const { t } = useTranslation();
  const { data, error, isLoading, refetch } = useAnswer(
    getPunchesRecord,
    { attribute: { record_id: recordId } },
    isVisible,
  );
  // The list is empty both before an answer and when the answer has no punches. The title and the
  // "no punches" text therefore also check `data`, so that neither claims zero punches during
  // loading or after a failure without data.
  const punches = data?.data?.attendance_logs ?? [];
  // A punch without this flag counts as outside too. With five punches, one flagged false and one
  // not flagged, the warning shows 2.
  const outsideCount = punches.filter((punch) => !punch.punche_inside_window).length;
  // The conditions in the list are independent of each other, so a failure can appear together
  // with punches that are already there.
  return (
    <PickerSheet
      isVisible={isVisible}
      icon={images.punchRecord}
      title={data ? `${t('punches')} (${punches.length})` : t('punches')}
      onClose={onClose}
    >
      <ScrollView style={styles.list} contentContainerStyle={styles.content}>
        {/* In the list, whose height is fixed: the sheet must not grow when it appears. */}
        {outsideCount > 0 ? (
          <View style={styles.warning}>
            <Picture source={images.punchAlertCircle} size={16} color={appColors.Error500} />
            <Typography variant="labelSmall" appearance={null} style={styles.warningText}>
              {`${t('out_of_clocking_window')} (${outsideCount})`}
            </Typography>
          </View>
        ) : null}
        {isLoading ? <Loader /> : null}
        {error ? <LoadFailure isSmall error={error} onRetry={() => void refetch()} /> : null}
        {data && punches.length === 0 ? <EmptyList text={t('no_punches')} /> : null}
        {punches.map((punch, index) => (
          <PunchEntry key={punch.id} punch={punch} isLast={index === punches.length - 1} />
        ))}
      </ScrollView>
    </PickerSheet>
  );
}

/**
 * The list takes 55% of the screen height, for example 440 of 800, however many punches it has.
 * `flexGrow` lets short content fill that height.
 */
const styles = StyleSheet.create({
  warning: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: 6,
    marginBottom: 12,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 16,
    backgroundColor: appColors.Feedback_Error_Light2,
  },
  warningText: { color: appColors.Error700 },
  list: { height: SCREEN_HEIGHT * 0.55 },
  content: { flexGrow: 1, padding: 16 },
});
