/*
 * Edits the title and description of a report, which is loaded first when the route has a
 * `report_id`. The form takes its values through the draft hooks, checks them with
 * `findReportFaults` and turns them into a request with `getReportBody`. The same id selects the
 * write: an update leaves the form, while a creation goes on to the new report if the answer
 * contains one. While either write is busy, the main button is disabled and a loading modal is
 * shown.
 */
import { useForm, useFormState } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { FormScroll } from '@/components/fields/FormScroll/FormScroll';
import {
  BottomStickyBlurView,
  STICKY_ROOM,
} from '@/components/frames/BottomStickyBlurView/BottomStickyBlurView';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { LoadedPart } from '@/components/messages/LoadedPart/LoadedPart';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { toastFailure } from '@/components/messages/toastFailure';
import type { ExpenseReportFormParams } from '@/core/navigation/RouteParams';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useFormDraft, useKeptForm } from '@/core/navigation/useFormDraft';
import { useFormExit } from '@/core/navigation/useFormExit';
import { useEditExpenseReportData } from '@/data/spend/reportReads';
import { useCreateExpenseReport, useUpdateExpenseReport } from '@/data/spend/reportWrites';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import { ExpenseScope } from '@/data/spend/spendStatuses';
import { useSpendEvent } from '@/data/spend/useSpendEvent';
import { Button } from '@/design-system/Button/Button';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useTranslation } from '@/i18n/useTranslation';
import { sayDone } from '../shared/sayDone';
import { FormIconInput } from './FormIconInput';
import { findReportFaults, getReportBody, getReportValues, type ReportValues } from './reportForm';
import { toResolver } from './toResolver';

/** The form for the title and description of a new or existing expense report. */
export default function ExpenseReportSubmission({
  route: { params = {} },
}: ScreenProps<'ExpenseReportsFormScreen'>) {
  const { tText } = useTranslation();
  const { report_id, title = 'spend.action.create_expense_report' } = params;
  // Called for a new report too, because hooks can't be called conditionally. Its result is used
  // only when there is an id.
  const query = useEditExpenseReportData(report_id);
  return (
    <ScreenLayout topBarLabel={tText(title)}>
      {report_id ? (
        <LoadedPart query={query}>
          {(report) => <ReportForm key={report.id} params={params} report={report} />}
        </LoadedPart>
      ) : (
        <ReportForm params={params} />
      )}
    </ScreenLayout>
  );
}

/**
 * `report` is missing for a new report. Whether the form edits is decided by `report_id` in the
 * params, not by this property.
 */
type FormProps = { params: ExpenseReportFormParams; report?: ExpenseReportRecord };

function ReportForm({ params, report }: FormProps) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const sendEvent = useSpendEvent('ExpenseReportsFormScreen');
  const { report_id, scope = ExpenseScope.MYSELF } = params;
  const isEdit = Boolean(report_id);
  // The two draft hooks and the creation must use the same name to mean the same draft. Report 7
  // gives "report 7", and new reports share "report undefined", so there is one draft name for all
  // of them.
  const name = `report ${report_id}`;
  const start = getReportValues(report);
  const { control, getValues, handleSubmit, trigger } = useForm<ReportValues>({
    // Validates at each key press, because the button is disabled while there are errors.
    mode: 'all',
    values: useFormDraft(name, start),
    // Changes made by others only fill fields that this person hasn't changed.
    resetOptions: { keepDirtyValues: true },
    resolver: toResolver(findReportFaults),
  });
  // Gets `getValues` instead of the values, because that function reads the current texts when
  // called and doesn't make this component render at each key press.
  useKeptForm({ name, start, getValues });
  // Unless `dirtyFields` is read, the form doesn't track which fields were changed.
  const { dirtyFields: _followed, errors } = useFormState({ control });
  const creation = useCreateExpenseReport(scope, {
    draft: name,
    // The event is sent for creations only; an update has no counterpart.
    onSuccess: (answer) => {
      sendEvent('expense_report_form_submit_app');
      sayDone(answer);
      const created = answer.data?.expense_report;
      // Without a report in the answer there is no id to open, so the form is just left.
      if (!created) return leave();
      const { id: newId, status } = created;
      // `replace` puts the new report in the place of this form, so going back doesn't return to a
      // form that was already sent.
      leave(() =>
        navigation.replace('ReportDetailScreen', {
          report_id: newId,
          scope,
          report_status: status,
        }),
      );
    },
    onError: toastFailure,
  });
  // Set up for a new report as well, since a hook can't be skipped. Its `mutate` isn't picked
  // below in that case, so no update is sent without an id.
  const update = useUpdateExpenseReport(report_id ?? '', {
    onSuccess: (answer) => {
      sayDone(answer);
      leave();
    },
    onError: toastFailure,
  });
  const { mutate, isBusy } = isEdit ? update : creation;
  // Comes after both writes because it needs their `isBusy`. Their callbacks can still use
  // `leave`, as they run only after this render has assigned it.
  const leave = useFormExit(isBusy);
  // `handleSubmit` runs the resolver first and calls this function only when there are no errors,
  // so the body is never built from values with faults.
  const submit = handleSubmit((values) => mutate(getReportBody(values, isEdit)));

  return (
    <>
      <FormScroll contentContainerStyle={styles.fields}>
        <FormIconInput
          control={control}
          name="title"
          label={t('spend.label.report_name')}
          placeholder={t('spend.placeholder.report_description')}
        />
        <FormIconInput
          control={control}
          name="description"
          multiline
          label={`${t('spend.label.description')} ${t('spend.label.optional-1')}`}
          placeholder={t('spend.placeholder.report_description_field')}
          // The title becomes required once there is a description.
          onChange={() => void trigger('title')}
        />
      </FormScroll>
      <BottomStickyBlurView>
        <Button
          text={t(isEdit ? 'spend.action.save_changes' : 'spend.action.create_report')}
          disabled={isBusy || Object.keys(errors).length > 0}
          onPress={() => void submit()}
        />
        <Button variant="secondary" text={t('spend.action.cancel')} onPress={navigation.goBack} />
      </BottomStickyBlurView>
      <LoadingModal loading={isBusy} />
    </>
  );
}

/**
 * `paddingBottom` overrides `padding` on that side, which lets the last field be scrolled clear of
 * the sticky buttons.
 */
const styles = StyleSheet.create({
  fields: { gap: 24, padding: layoutPadding, paddingBottom: STICKY_ROOM },
});
