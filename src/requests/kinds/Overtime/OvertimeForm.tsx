/*
 * Collects overtime days and a compensation, and submits them together. The first day is typed
 * into the form itself, while further days and changes go through two copies of the same sheet,
 * each with its own draft. Both sheets write to the form's values through `putDay`. The opening of
 * the adding sheet is controlled by `adding`, which comes from outside and is told in return
 * whether there are any days.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useTodayDate } from '@/core/clock/todayDateClock';
import { useKeptState } from '@/core/navigation/useFormDraft';
import { useHasPermission } from '@/data/permissions/useHasPermission';
import { useTranslation } from '@/i18n/useTranslation';
import { FormSection } from '../../form/FormSection';
import { RequestForm } from '../../form/RequestForm';
import type { RequestFormProps } from '../../form/RequestFormSettings';
import { useItemSheet } from '../../form/useItemSheet';
import { useRequestForm } from '../../form/useRequestForm';
import { CompensationFields } from './CompensationFields';
import { DayFields } from './DayFields';
import { OvertimeDays } from './OvertimeDays';
import { OvertimeDurationModal } from './OvertimeDurationModal';
import type { OvertimeDayEntry } from './OvertimeValues';
import { EMPTY_DRAFT, putDay, toDraft } from './overtimeDays';
import { overtimeForm } from './overtimeForm';
import { useDraftDay } from './useDraftDay';
import { useOffers } from './useOffers';
import { useOvertimeReward } from './useOvertimeReward';
import { useStoredDays } from './useStoredDays';

/** Milliseconds until the transition to the form has ended and the sheet can open. */
const ARRIVAL = 400;

export function OvertimeForm({ params, adding }: RequestFormProps) {
  const { t } = useTranslation();
  const today = useTodayDate();
  const form = useRequestForm(overtimeForm, { params });
  const { set, employeeId, request } = form;
  // An existing request brings its own days, so prefilled data counts only for a new one.
  const prefilled = request ? undefined : params.overtimeRequestData;

  // A first day is entered in the form itself and counts as soon as it is complete.
  const [firstDraft, setFirstDraft] = useKeptState(form.name, 'first', EMPTY_DRAFT);
  const firstDay = useDraftDay(employeeId, firstDraft, true);
  const { records, days: entered } = useStoredDays(form);
  // A complete first day is not yet in the form's values, so the code below must use `days` and
  // not `form.values.days`. This is also why `days` is passed to `submit`. Once a sheet has stored
  // something, `entered` is no longer empty and the first draft stops counting.
  const days = entered.length === 0 && firstDay.isComplete ? [firstDay.entry] : entered;
  // Gives the reward and the compensation fields the same days that would be submitted, including
  // a first day that is not stored yet.
  const overtime = { ...form.values, days };

  // The prefilled date and shift are read on the first render only. Later changes of `params` do
  // not reach this draft.
  const [next, setNext] = useState({
    ...EMPTY_DRAFT,
    date: prefilled?.date ?? '',
    shiftIndex: prefilled?.shiftIndex ?? 0,
  });
  // Kept apart from `next`, so opening a listed day does not overwrite a new day that is half
  // entered.
  const [changed, setChanged] = useState(EMPTY_DRAFT);
  const sheet = useItemSheet<OvertimeDayEntry | undefined>(undefined, (day) =>
    setChanged(day ? toDraft(day) : EMPTY_DRAFT),
  );

  // Being an effect event, it sees the latest `adding` without being a dependency. Otherwise a
  // render during the wait could restart the timer.
  const open = useEffectEvent(() => adding.setIsOpen(true));
  const hasPrefilled = !!prefilled?.date;
  useEffect(() => {
    // Without a prefilled date the sheet waits for the user. The cleanup below cancels the timer
    // if the form is left before it fires.
    if (!hasPrefilled) return undefined;
    const timer = setTimeout(() => open(), ARRIVAL);
    return () => clearTimeout(timer);
  }, [hasPrefilled]);
  const hasDays = days.length > 0;
  const report = useEffectEvent((hasItems: boolean) => adding.setHasItems(hasItems));
  // Runs on mount and when `hasDays` flips, so going from one day to two reports nothing.
  useEffect(() => report(hasDays), [hasDays]);

  const { answer, offers } = useOffers(form);
  const canEditRate = useHasPermission('update_overtime_rate', employeeId);
  const { reward, isAwaited } = useOvertimeReward(form, overtime);
  return (
    <>
      <RequestForm
        form={form}
        needs={[answer, records]}
        reads={[firstDay.day.query]}
        isSubmitDisabled={!hasDays}
        onSubmit={() => void form.submit({ days })}
      >
        <FormSection title={t('overtimeDuration')} isAwaited={!hasDays}>
          {hasDays ? (
            <OvertimeDays days={days} onPress={sheet.open} />
          ) : (
            <DayFields
              draft={firstDraft}
              setDraft={setFirstDraft}
              draftDay={firstDay}
              maximumDate={today.add(3, 'month').toDate()}
              missingText={t('no_shift_was_scheduled_on_this_day')}
            />
          )}
        </FormSection>
        {/* A single kind of compensation is no choice, so it is shown only once there are days. */}
        {offers.length > (hasDays ? 0 : 1) ? (
          <CompensationFields
            overtime={overtime}
            offers={offers}
            isChoiceDisabled={!hasDays}
            onChoose={(compensation) => set({ compensation, rate: null })}
            setRate={(rate) => set({ rate })}
            canEditRate={canEditRate}
            reward={reward}
            isAwaited={isAwaited}
          />
        ) : null}
      </RequestForm>
      <OvertimeDurationModal
        isVisible={adding.isOpen}
        onClose={() => adding.setIsOpen(false)}
        employeeId={employeeId}
        draft={next}
        setDraft={setNext}
        onAdd={(entry) => {
          // Starting from `days` stores a first day typed into the form along with the new one.
          // With 9 March in the form and 10 March added here, both end up in the values.
          set({ days: putDay(days, entry) });
          // The next entry starts with this day and shift, but its duration has to be entered.
          setNext({ ...toDraft(entry), duration: '' });
          adding.setIsOpen(false);
        }}
      />
      <OvertimeDurationModal
        isVisible={sheet.isOpen}
        onClose={sheet.close}
        employeeId={employeeId}
        draft={changed}
        setDraft={setChanged}
        onAdd={(entry) => {
          // `sheet.item` is the entry as it was when opened. Passing it lets a day moved from 9 to
          // 8 March replace the old entry, where `entry` alone would leave both in the list.
          set({ days: putDay(days, entry, sheet.item) });
          sheet.close();
        }}
      />
    </>
  );
}
