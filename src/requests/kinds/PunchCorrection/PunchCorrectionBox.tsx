/*
 * Draws the box for one punch: what was recorded on top, and below it, while the side is open, a
 * button for proposing another time. It keeps no state: ticking the box and pressing the button
 * are reported through `setIsOpen` and `onPropose`, and the parent passes the result back in. A
 * punch-out can be held back in two ways, by a shift that is still running and by a missing
 * arrival. The first replaces the whole box, the second only disables the button.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Checkbox } from '@/design-system/Checkbox/Checkbox';
import { Field } from '@/design-system/Field/Field';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Separator } from '@/design-system/Separator/Separator';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestStatusView } from '../../workflow/RequestStatusView';
import type { Proposal, Side } from './CorrectionValues';
import { isRecorded, type RecordedPunch } from './correctionRules';
import { DeviceTypeView } from './DeviceTypeView/DeviceTypeView';
import { getPunchMethod } from './DeviceTypeView/getPunchMethod';
import { PunchTypeView } from './PunchTypeView';

/**
 * Translation keys by side. `isOff` is the mark for a punch that is off: late for a clock-in,
 * early for a clock-out.
 */
const TEXTS = {
  in: { title: 'recorded_clock_in_time', isOff: 'late_in' },
  out: { title: 'recorded_clock_out_time', isOff: 'early_out' },
} as const;

type Props = {
  side: Side;
  /**
   * Both its time and its log may be missing, and each part of the upper row copes with that on
   * its own.
   */
  recorded: RecordedPunch;
  /**
   * Decides whether the proposal part is drawn at all; a proposal passed in while this is false
   * stays hidden.
   */
  isOpen: boolean;
  /**
   * Called with the new state, by the checkbox as well as by a press on the label.
   */
  setIsOpen: (isOpen: boolean) => void;
  /**
   * Null until a time is proposed, in which case the button invites the user to tap instead of
   * showing a time.
   */
  proposal: Proposal | null;
  /** Says that the proposed time isn't on the day of the shift. */
  dayMark?: string;
  /** The punch-in is missing, so the punch-out can't be corrected yet. */
  isArrivalMissing?: boolean;
  /** The shift hasn't ended yet, so its punch-out can't be corrected. */
  isRunning?: boolean;
  /**
   * Asks the parent to open the choice of a time; the box itself never changes the proposal.
   */
  onPropose: () => void;
};

/** One punch of a shift, with its recorded and its proposed time. */
export function PunchCorrectionBox({
  side,
  recorded,
  isOpen,
  setIsOpen,
  proposal,
  dayMark,
  isArrivalMissing = false,
  isRunning = false,
  onPropose,
}: Props) {
  const { t } = useTranslation();
  // The border colours come from the theme, so they are set inline and not in the style sheet
  // below.
  const { theme } = useAppContext();
  const { title, isOff } = TEXTS[side];
  const { time, log } = recorded;
  // Returns only after the hooks above have run, since React needs the same hooks on every render
  // and a shift can end while the box is shown. There is no checkbox in this state, so the side
  // can't be opened or closed.
  if (isRunning) {
    return (
      <View style={[styles.box, { borderColor: theme.GRAY300 }]}>
        <Typography appearance="secondary">{t('shift_not_yet_ended')}</Typography>
      </View>
    );
  }
  // A punch without a record stands out by its coloured border and the "no record" status. The
  // time shown is the recorded one, else that of the log, else "--:--". The late or early mark and
  // the way of recording appear only if they are known. The proposal's own method is drawn with
  // the same pill, so the two can be compared.
  return (
    <View
      style={[styles.box, { borderColor: isRecorded(recorded) ? theme.GRAY300 : theme.PRIMARY600 }]}
    >
      <Field label={t(title)} onLabelPress={() => setIsOpen(!isOpen)}>
        <Checkbox checked={isOpen} onChange={setIsOpen} />
      </Field>
      <View style={styles.row}>
        <Typography variant="titleMedium" accessibilityRole="text">
          {time || log?.punch_time || '--:--'}
        </Typography>
        {recorded.isOff ? <PunchTypeView typeText={t(isOff)} /> : null}
        {log ? <DeviceTypeView {...getPunchMethod(t, log)} /> : null}
        {isRecorded(recorded) ? null : (
          <RequestStatusView statusType="" statusTitleI18n={t('no_record')} />
        )}
      </View>
      {isOpen ? (
        <>
          <Separator />
          <Pressable
            role="button"
            disabled={isArrivalMissing}
            onPress={onPropose}
            style={({ pressed }) => [styles.proposal, pressed && styles.pressed]}
          >
            <View style={styles.texts}>
              <Typography variant="labelMedium" appearance={proposal ? 'secondary' : 'primary'}>
                {t(proposal ? 'propose_correction' : 'tap_to_propose_correction')}
              </Typography>
              {proposal ? (
                <View style={styles.row}>
                  <Typography variant="titleMedium" accessibilityRole="text">
                    {proposal.time}
                  </Typography>
                  <DeviceTypeView {...getPunchMethod(t, proposal)} />
                  {dayMark ? <PunchTypeView typeText={dayMark} /> : null}
                </View>
              ) : null}
              {isArrivalMissing ? (
                <View style={styles.row}>
                  <IconCreator Icon={drawings.warning} size={16} color={appColors.DarkYellow} />
                  <Typography variant="bodySmall" appearance="secondary">
                    {t('propose_clock_in_time_first')}
                  </Typography>
                </View>
              ) : null}
            </View>
            <Icon flipForRTL icon={IconEnum.ChevronRight} size={5} appearance="tertiary" />
          </Pressable>
        </>
      ) : null}
    </View>
  );
}

/**
 * `row` wraps, because a time with several pills may not fit on one line. `texts` takes up the
 * free width and so keeps the chevron at the end of the button.
 */
const styles = StyleSheet.create({
  box: { gap: 12, padding: 12, borderWidth: 1, borderRadius: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  proposal: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
  texts: { flex: 1, gap: 4 },
  pressed: { opacity: 0.6 },
});
