/*
 * Shows the two punches of a shift and the screen on which a time is proposed for either. Whether
 * a side is open and what was recorded come from the correction rules, while the proposals
 * themselves live in the form. Only the unfinished choice on the time screen is kept here.
 * Pressing a box opens the sheet for its side, and a proposal made there returns to the form
 * through `set`. The punch-out depends on the arrival, which is worked out first.
 */
import { useState } from 'react';
import type { AttendanceDayRecord } from '@/data/attendance/AttendanceDayRecord';
import { useTranslation } from '@/i18n/useTranslation';
import { FormSection } from '../../form/FormSection';
import { findShift } from '../../form/findShift';
import { useItemSheet } from '../../form/useItemSheet';
import type { CorrectionFieldsProps, Proposal, Side } from './CorrectionValues';
import {
  canCorrectOut,
  getFiledCorrection,
  getOpenSides,
  getRecordedPunches,
} from './correctionRules';
import { PunchCorrectionBox } from './PunchCorrectionBox';
import { getDayMark } from './proposals';
import { startChoice, TimeCorrectionScreen } from './TimeCorrectionScreen';
import { getTimeWindow, isArrivalOnEve } from './timeWindows';

/**
 * The record is required here, so the parent renders this only once it has one.
 */
type Props = CorrectionFieldsProps & { day: AttendanceDayRecord };

/** Clock-in and clock-out of a shift, each with its proposed time. */
export function ProposedTimes({ correction, set, day }: Props) {
  const { t } = useTranslation();
  // Passed as a function, so that React calls it for the first render only.
  const [choice, setChoice] = useState(startChoice);
  const sheet = useItemSheet<Side>('in', () => setChoice(startChoice()));
  // Both boxes share one sheet; its item tells which of them is being corrected.
  const side = sheet.item;
  const shift = findShift(correction, day);
  const recorded = getRecordedPunches(day, shift);
  const isOpen = getOpenSides(correction, day, shift);
  // A proposal counts only while its side is open. After the side is closed, it stays in the form
  // but the recorded time is used as the arrival.
  const proposedIn = isOpen.in ? correction.in : null;
  // `||` also skips empty strings. If nothing is left, the arrival has no time, and the punch-out
  // box asks for a clock-in first.
  const recordedIn = recorded.in.time || recorded.in.log?.punch_time || '';
  // A proposed arrival knows its day: with a `dayOffset` of -1 it lies on the eve of the shift.
  // For a recorded one, `isArrivalOnEve` has to work this out from the punch and the shift.
  const arrival = proposedIn?.time
    ? { time: proposedIn.time, isOnEve: proposedIn.dayOffset === -1 }
    : {
        time: recordedIn,
        isOnEve: isArrivalOnEve(correction.date, recordedIn, recorded.in.log, shift),
      };
  // Without a proposal, the offset counts as 0, the day of the shift itself.
  const getMark = (proposal: Proposal | null) =>
    getDayMark(t, correction.date, proposal?.dayOffset ?? 0);
  // The time screen needs the id of the day's record, so it is rendered only if there is one. Its
  // window is computed from the filed form of the correction, not from the raw values.
  return (
    <FormSection title={t('proposed_correction_time')}>
      <PunchCorrectionBox
        side="in"
        recorded={recorded.in}
        isOpen={isOpen.in}
        setIsOpen={(isInOpen) => set({ isInOpen })}
        proposal={correction.in}
        dayMark={getMark(correction.in)}
        onPropose={() => sheet.open('in')}
      />
      <PunchCorrectionBox
        side="out"
        recorded={recorded.out}
        isOpen={isOpen.out}
        setIsOpen={(isOutOpen) => set({ isOutOpen })}
        proposal={correction.out}
        dayMark={getMark(correction.out)}
        isArrivalMissing={!arrival.time}
        isRunning={!canCorrectOut(shift)}
        onPropose={() => sheet.open('out')}
      />
      {day.id ? (
        <TimeCorrectionScreen
          isVisible={sheet.isOpen}
          onClose={sheet.close}
          choice={choice}
          change={(changes) => setChoice((last) => ({ ...last, ...changes }))}
          side={side}
          day={correction.date}
          recordId={day.id}
          shift={shift}
          window={getTimeWindow(getFiledCorrection(correction, day), day, side)}
          arrival={arrival}
          onPropose={(proposal) =>
            // Sets the side explicitly: by default, it would close once a punch has been recorded.
            set(
              side === 'in' ? { in: proposal, isInOpen: true } : { out: proposal, isOutOpen: true },
            )
          }
        />
      ) : null}
    </FormSection>
  );
}
