/*
 * Lets the user choose the time for one punch, either on a wheel or from the punches already
 * recorded for the day. The choice is held by the caller and comes back in through `choice`; this
 * screen only derives from it the day offset, the messages and the proposal. The offset is worked
 * out first, because both the window check and the proposal depend on it. "Submit" hands the
 * proposal to `onPropose` and then closes the drawer.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TimeWheel } from '@/components/fields/TimePicker/TimeWheel';
import { TopBar } from '@/components/frames/ScreenLayout/TopBar';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { AppModal } from '@/components/sheets/AppModal/AppModal';
import { useAnswer } from '@/core/store/useAnswer';
import type { EmployeeShift } from '@/data/attendance/AttendanceDayRecord';
import type { AttendanceLog } from '@/data/attendance/AttendanceLog';
import { getPunchRecords } from '@/data/requests/correction/correctionRequestActions';
import { Button } from '@/design-system/Button/Button';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { RadioButton } from '../../form/RadioButton';
import type { Proposal, Side } from './CorrectionValues';
import { PunchSideView } from './PunchSideView';
import { getDayMark, getPunchOffset, proposePunch, proposeTime, showTime } from './proposals';
import {
  type Arrival,
  getDayOffset,
  getWindowMessage,
  isInWindow,
  type TimeWindow,
} from './timeWindows';

/**
 * `time` counts only in the mode "manual" and `picked` only in the mode "punch". Both are kept
 * side by side, so changing the mode discards neither.
 */
type Choice = { mode: 'manual' | 'punch'; time: Date; picked?: AttendanceLog };

/**
 * A function rather than a constant, so that the wheel starts at the time of the call and not at
 * the time when the module was loaded.
 */
export const startChoice = (): Choice => ({ mode: 'manual', time: new Date() });

type Props = {
  choice: Choice;
  /**
   * Gets only the altered fields, which the caller has to merge into the choice: turning the wheel
   * sends `time` alone, and the mode must survive that.
   */
  change: (changes: Partial<Choice>) => void;
  side: Side;
  /** The corrected day, "YYYY-MM-DD". */
  day: string;
  recordId: number;
  shift: EmployeeShift | undefined;
  window: TimeWindow;
  /** The recorded or proposed clock-in. */
  arrival: Arrival;
  /**
   * Called only on "Submit" and only with a complete proposal; closing the drawer by other means
   * proposes nothing.
   */
  onPropose: (proposal: Proposal) => void;
};

/** Covers the form while a time is chosen for one punch. */
export const TimeCorrectionScreen = ({
  isVisible,
  onClose,
  ...time
}: Props & { isVisible: boolean; onClose: () => void }) => (
  <AppModal isDrawer isVisible={isVisible} onClose={onClose} backdropOpacity={0}>
    <TimeCorrection {...time} onClose={onClose} />
  </AppModal>
);

/**
 * Keeps no state of its own: each render derives everything from the choice, so the messages and
 * the button can't disagree with the time on the wheel.
 */
function TimeCorrection({
  choice: { mode, time, picked },
  change,
  side,
  day,
  recordId,
  shift,
  window,
  arrival,
  onPropose,
  onClose,
}: Props & { onClose: () => void }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const answer = useAnswer(getPunchRecords, { record_id: recordId });
  // Empty while loading, after a failure and on a day without punches. In these cases only manual
  // entry is offered.
  const punches = answer.data?.data?.attendance_logs ?? [];

  // `showTime` gives the time as "05:04 PM", the form that recorded punches have too, so wheel
  // times and punches go through the same offset and window functions.
  const dayOffset = getDayOffset(side, arrival, showTime(time), shift);
  const dayMark = getDayMark(t, day, dayOffset);
  const isPossible = isInWindow(window, showTime(time), dayOffset);
  // Used both to disable punches in the list and to build the proposal, so a punch is proposed
  // with the same offset that it was checked with.
  const getOffset = (punch: AttendanceLog) => getPunchOffset(punch, { day, side, arrival, shift });
  const proposal = getProposal();

  function getProposal(): Proposal | undefined {
    // Undefined until a punch is picked. The window isn't checked again here, because the list
    // disables the punches outside it.
    if (mode === 'punch') return picked && proposePunch(day, picked, getOffset(picked));
    return isPossible ? proposeTime(t, day, time, dayOffset) : undefined;
  }

  // Manual entry has to stay first: without punches, the slice keeps only the first item.
  const modes = [
    { key: 'manual' as const, text: t('enter_time_manually') },
    { key: 'punch' as const, text: t('select_from_existing_punches') },
  ].slice(0, punches.length > 0 ? 2 : 1);

  return (
    <View style={styles.screen}>
      <TopBar label={t('correction_time')} onBack={onClose} />
      <ScrollView contentContainerStyle={styles.content}>
        <RadioButton
          label={t('correction_time')}
          items={modes}
          selected={mode}
          onSelect={(next) => change({ mode: next })}
        />
        {mode === 'manual' ? (
          <>
            <TimeWheel is12Hours value={time} onChange={(next) => change({ time: next })} />
            {/* Below the wheel: above it, a new message would move the wheel while it is being
                turned. */}
            <View role="status" style={styles.messages}>
              {isPossible ? null : (
                <Typography appearance="stateDanger" align="center">
                  {getWindowMessage(t, window)}
                </Typography>
              )}
              {dayMark ? (
                <Typography appearance="stateDanger" align="center">
                  {dayMark}
                </Typography>
              ) : null}
            </View>
          </>
        ) : (
          <View style={styles.punches}>
            <RadioButton
              label={t('select_from_existing_punches')}
              items={punches.map((punch) => ({
                key: punch.id,
                text: punch.punch_time ?? '',
                mark: <PunchSideView punch={punch} />,
                disabled:
                  !punch.punch_time || !isInWindow(window, punch.punch_time, getOffset(punch)),
              }))}
              selected={picked?.id}
              onSelect={(id) => change({ picked: punches.find((punch) => punch.id === id) })}
            />
          </View>
        )}
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + 16 }]}>
        <Button
          text={t('submit')}
          disabled={!proposal}
          onPress={() => {
            // The button is disabled without a proposal; this check is what narrows the type for
            // `onPropose`.
            if (proposal) onPropose(proposal);
            onClose();
          }}
        />
      </View>
      <LoadingModal loading={answer.isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: appColors.WHITE },
  content: { padding: 16, gap: 16 },
  messages: { gap: 4 },
  punches: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: appColors.BORDER,
  },
  footer: { padding: 16, borderTopWidth: 1, borderColor: appColors.BORDER },
});
