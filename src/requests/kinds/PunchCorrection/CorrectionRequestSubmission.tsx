/*
 * The form for correcting the punches of one shift. The chosen date leads to the day's record, and
 * the record and the chosen shift lead to the limits. Only when both allow a correction do the
 * proposed times, the reason and the attachments appear. All input lives in the values of
 * `useRequestForm`, which the sections change through `set`. What is submitted is derived from
 * these values and the record by `getFiledCorrection`.
 */
import { useAnswer } from '@/core/store/useAnswer';
import { getShiftRecordsData } from '@/data/requests/correction/correctionRequestActions';
import { useCorrectionReq } from '@/data/requests/correction/useCorrectionReq';
import { useTranslation } from '@/i18n/useTranslation';
import { FormSection } from '../../form/FormSection';
import { findShift } from '../../form/findShift';
import { showDay } from '../../form/formDays';
import { ReasonInputComponent } from '../../form/ReasonInputComponent/ReasonInputComponent';
import { RequestForm } from '../../form/RequestForm';
import type { RequestFormProps } from '../../form/RequestFormSettings';
import { askForDay, readDay } from '../../form/useDayRecord';
import { useRequestForm } from '../../form/useRequestForm';
import { CorrectionDay } from './CorrectionDay';
import { CorrectionLimits } from './CorrectionLimits';
import { CORRECTION_REASONS } from './CorrectionValues';
import { correctionForm } from './correctionForm';
import { getFiledCorrection } from './correctionRules';
import { getCorrectionNotice } from './getCorrectionNotice';
import { ProposedTimes } from './ProposedTimes';

export default function CorrectionRequestSubmission({ params }: RequestFormProps) {
  const { t } = useTranslation();
  const form = useRequestForm(correctionForm, { params });
  const { values: correction, set, employeeId, request } = form;
  // The question follows the date, so choosing another day looks up another record.
  const question = askForDay(employeeId, correction.date, true);
  const day = readDay(useAnswer(getShiftRecordsData, question));
  // Depends on the record above: `findShift` needs it to tell which shift is meant. The id of an
  // existing request is sent along when there is one.
  const limits = useCorrectionReq(employeeId, {
    missing_punch_request: {
      date: showDay(correction.date),
      employee_shift_id: findShift(correction, day.record)?.id,
      id: request?.id,
    },
  });
  // Any notice closes the form, and `CorrectionLimits` then shows that notice. `isLoading` is
  // false while limits already loaded are fetched again, so the fields stay in place during a
  // refetch; the submit button checks `isFetching` and waits.
  const isOpen = !!day.record && !limits.isLoading && !getCorrectionNotice(t, limits.data);
  // Both the check for completeness and the submission use this object, so what is checked is what
  // gets sent.
  const filed = getFiledCorrection(correction, day.record);
  // One corrected side is enough. An empty cause means that no reason has been chosen yet.
  const isComplete = (!!filed.in || !!filed.out) && filed.cause !== '';
  // The ids double as translation keys, and the chosen id is stored as the cause.
  const reasons = CORRECTION_REASONS.map((id) => ({ id, label: t(id) }));
  return (
    <RequestForm
      form={form}
      reads={[day.query, limits]}
      hasReason={false}
      hasAttachments={isOpen}
      isSubmitDisabled={!isOpen || !isComplete || day.query.isFetching || limits.isFetching}
      onSubmit={() => void form.submit(filed)}
    >
      <FormSection title={t('label.select_date_and_shift')}>
        <CorrectionDay correction={correction} set={set} day={day.record} />
      </FormSection>
      <CorrectionLimits date={correction.date} day={day} limits={limits} />
      {isOpen && day.record ? (
        <>
          <ProposedTimes
            // Another day or shift discards the time that was being chosen.
            key={`${correction.date} ${correction.shiftId}`}
            correction={correction}
            set={set}
            day={day.record}
          />
          <FormSection>
            <ReasonInputComponent
              isReasonDropDown
              dropDownItems={reasons}
              selectedReason={reasons.find(({ id }) => id === correction.cause)}
              setSelectedReason={({ id }) => set({ cause: id })}
              value={correction.justification}
              onChangeText={(justification) => set({ justification })}
            />
          </FormSection>
        </>
      ) : null}
    </RequestForm>
  );
}
