/*
 * Chooses the inputs for the length of an absence by the type of excuse. An absence in the middle
 * of the day gets two times and a warning about the daily limit; a late arrival or early departure
 * gets the recorded clock-in view, with a duration, an estimate, both or neither inside it. Edits
 * go to the parent through set.
 */
import type { EmployeeShift } from '@/data/attendance/AttendanceDayRecord';
import type { ExcuseRequestLimits } from '@/data/requests/excuse/useExcuseRequest';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { FormSection } from '../../form/FormSection';
import { EstimateDurationView } from './EstimateDurationView';
import { EstimatedFromToView } from './EstimatedFromToView';
import { ExcuseDurationView } from './ExcuseDurationView';
import type { ExcuseFieldsProps, ExcuseValues } from './ExcuseValues';
import { getRecordedAbsence, isEstimated, isTooLongForDay } from './excuseRules';
import { dailyLimitMessageValues } from './getLimitTexts';
import { RecordedClockInView } from './RecordedClockInView';

/**
 * Two versions of the excuse travel together: excuse holds the employee's choices and decides
 * which inputs appear, while filed holds the values to be shown and checked.
 */
type Props = ExcuseFieldsProps & {
  filed: ExcuseValues;
  shift: EmployeeShift;
  limits: ExcuseRequestLimits | null | undefined;
};

/** How long the employee was or will be absent. */
export function ExcuseAbsence(props: Props) {
  const { t } = useTranslation();
  const { excuse, filed, shift, limits, set } = props;
  // The limit is checked against filed rather than excuse, so it judges the same times that the
  // fields display.
  if (excuse.type === 'middle_of_day') {
    return (
      <FormSection title={t('estimated_excused_time')}>
        <EstimatedFromToView filed={filed} set={set} />
        {isTooLongForDay(filed, limits) ? (
          <Typography role="alert" variant="bodySmall" appearance="stateDanger">
            {t(
              'common.excuse_request.daily_limit_duration_exceeded',
              dailyLimitMessageValues(t, excuse, limits),
            )}
          </Typography>
        ) : null}
      </FormSection>
    );
  }
  // A whole day or a type not chosen yet renders nothing. The check also narrows the type to the
  // two values handled below.
  if (excuse.type !== 'late_arrival' && excuse.type !== 'early_departure') return null;
  // In both children filed must come after the spread, since it replaces the whole excuse of that
  // name with its minutes. The duration view gets 0 for unknown minutes, while the estimate view
  // gets them as they are.
  return (
    <RecordedClockInView type={excuse.type} shift={shift}>
      {/* The limits depend on the type of reason, so the duration can only be chosen after it. */}
      {getRecordedAbsence(excuse, shift) && excuse.reasonType ? (
        <ExcuseDurationView {...props} filed={filed.minutes ?? 0} />
      ) : null}
      {isEstimated(excuse, shift) ? (
        <EstimateDurationView {...props} filed={filed.minutes} />
      ) : null}
    </RecordedClockInView>
  );
}
