/*
 * Lets a reviewer turn down an expense report after giving a reason. The outer component draws
 * only the sheet frame; the inner one holds the form, the draft and the write. It first has the
 * report loaded again and keeps the button disabled until that is settled. A press then passes
 * through three gates in order: the form's validation, the check that the report is still as it
 * was read, and the rejection itself. Success clears the stored reason and closes the sheet, while
 * a failure leaves both as they are and shows a toast.
 */
import { useEffect, useEffectEvent } from 'react';
import { Controller, useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { toastFailure } from '@/components/messages/toastFailure';
import { SheetScrollView } from '@/components/sheets/BottomSheetModal/SheetScrollView';
import { SheetFooter, TitledSheet } from '@/components/sheets/TitledSheet/TitledSheet';
import { useDraft } from '@/core/session/useDraft';
import { useRejectReport } from '@/data/spend/reportWrites';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import { Button } from '@/design-system/Button/Button';
import { Checkbox } from '@/design-system/Checkbox/Checkbox';
import { Field } from '@/design-system/Field/Field';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Separator } from '@/design-system/Separator/Separator';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { keyboard } from '@/platform/keyboard';
import { useChangeCheck } from '@/requests/workflow/useChangeCheck';
import { LongTextInput } from '../LongTextInput';
import { sayDone } from '../shared/sayDone';
import { ReviewedReport } from './ReviewedReport';
import { useDecisionAsRead, useIsDeciding } from './useDecisionAsRead';
import { useReviewedReport } from './useReviewedReport';

type Props = {
  report: ExpenseReportRecord;
  isVisible: boolean;
  /** Opened from a card, which shows the outcome itself. */
  isFromCard?: boolean;
  onClose: () => void;
};

/** Sheet for rejecting a report with a reason, and optionally for good. */
export function RejectExpenseReportSheet({ report, isVisible, isFromCard, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <TitledSheet
      isTall
      isFixed
      isVisible={isVisible}
      title={t('spend.label.reject_expense_report')}
      onClose={onClose}
    >
      <Rejection report={report} isFromCard={isFromCard} onDone={onClose} />
    </TitledSheet>
  );
}

/**
 * The sheet's close handler goes in as `onDone`, because the form closes the sheet for two
 * reasons: the rejection went through, or the report no longer waits for this person.
 */
type RejectionProps = Pick<Props, 'report' | 'isFromCard'> & { onDone: () => void };

function Rejection({ report: listed, isFromCard, onDone }: RejectionProps) {
  const { t } = useTranslation();
  const finalLabel = t('spend.label.prevent_the_employee_from_resubmitting_this_report');
  // Until the loaded record arrives, `report` is the listed one, so there is something to show at
  // once. `isAwaited` holds back only the button; the reason can already be typed meanwhile.
  const { report, isAwaited, failure, isCurrent } = useReviewedReport(listed, onDone);
  // Whoever has to look at the report again finds the reason here the next time.
  const { check } = useChangeCheck(isCurrent, onDone);
  // The draft is stored under the report's id, so the reason for one report never turns up in the
  // sheet of another.
  const [draft, setDraft] = useDraft(`rejection of report ${report.id}`, '');
  // The draft is read only as the starting value; from then on the form owns the text and the
  // subscription below copies it back. With `onTouched`, a field is first validated when it loses
  // focus and then at each change, so no error appears while the first words are typed.
  const { control, handleSubmit, subscribe } = useForm({
    mode: 'onTouched',
    // The checkbox always starts empty, so that a tick from an earlier attempt doesn't reject the
    // report for good.
    defaultValues: { reason: draft, isFinal: false },
  });
  // Calls the latest `setDraft` without making it a dependency, so the effect needn't subscribe
  // again at each render. Only the reason is passed on; the checkbox is left out on purpose, as
  // its default above requires.
  const keep = useEffectEvent(setDraft);
  useEffect(
    () => subscribe({ formState: { values: true }, callback: ({ values }) => keep(values.reason) }),
    [subscribe],
  );
  // The step comes from the current approval of the shown record, so it follows the loaded report
  // once that replaces the listed one. It is undefined when the report has no current approval.
  const { mutate } = useRejectReport(report.id, {
    stepId: report.current_approval?.id,
    onSuccess: (answer) => {
      // Only success clears the draft. After a failed request the reason is still there for
      // another attempt.
      setDraft(undefined);
      onDone();
      if (!isFromCard) sayDone(answer);
    },
    onError: toastFailure,
  });
  // The rejection isn't called directly: `check` runs first, and when it answers false the write
  // ends without sending anything.
  const reject = useDecisionAsRead(report.id, { check, decide: mutate });
  // Also true while an approval of the same report is on its way, so the two decisions can't
  // overlap. It locks the reason, the checkbox and the button together.
  const isBusy = useIsDeciding(report.id);
  // Runs only with a valid form, so a reason of nothing but spaces never gets here. Reason
  // "Duplicate" without the tick sends { comments: "Duplicate" }, since spreading false adds
  // nothing; with the tick, `metadata` is added as well.
  const submit = handleSubmit(({ reason, isFinal }) =>
    reject({
      comments: reason,
      ...(isFinal && { metadata: { prevent_resubmission: true } }),
    }),
  );

  return (
    <>
      <SheetScrollView
        {...keyboard.closedByDrag}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <Typography appearance="secondary">
          {t('spend.expense.reject_expense_report.description')}
        </Typography>
        {failure ? <LoadFailure isSmall {...failure} /> : null}
        <ReviewedReport report={report} />
        <Separator />
        <Controller
          control={control}
          name="reason"
          rules={{ validate: (text) => Boolean(text.trim()) || t('spend.label.required') }}
          render={({ field: { value, onChange, onBlur }, fieldState: { error } }) => (
            <Field
              label={t(
                'spend.invoice_management.invoice.review_invoice.model.reject_invoice.reason',
              )}
              errors={error?.message}
            >
              <LongTextInput
                isFirst
                value={value}
                readOnly={isBusy}
                onChangeText={onChange}
                onBlur={onBlur}
                appearance={error ? 'danger' : 'default'}
                placeholder={t('spend.placeholder.report.rejection_reason')}
              />
            </Field>
          )}
        />
        <Controller
          control={control}
          name="isFinal"
          render={({ field: { value, onChange } }) => (
            <Field label={finalLabel} onLabelPress={isBusy ? undefined : () => onChange(!value)}>
              <Checkbox
                checked={value}
                accessibilityLabel={finalLabel}
                disabled={isBusy}
                onChange={onChange}
              />
            </Field>
          )}
        />
      </SheetScrollView>
      <SheetFooter>
        <Button
          appearance="danger"
          iconLeading={IconEnum.Xmark}
          text={t('spend.label.reject_task')}
          loading={isBusy}
          disabled={isBusy || isAwaited}
          onPress={() => void submit()}
        />
      </SheetFooter>
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: layoutPadding, paddingTop: 4, gap: 24 },
});
