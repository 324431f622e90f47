import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SheetScrollView } from '@/components/BottomSheetModal/SheetScrollView';
import { SheetFooter, TitledSheet } from '@/components/TitledSheet/TitledSheet';
import { useSendApprovalReminder } from '@/data/spend/reportWrites';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import { Button } from '@/design-system/Button/Button';
import { Field } from '@/design-system/Field/Field';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Separator } from '@/design-system/Separator/Separator';
import { useTranslation } from '@/i18n/useTranslation';
import { LongTextInput } from './LongTextInput';
import { sayDone, sayFailure } from './outcomeToasts';
import { ReportSummary } from './ReportSummary';

type Props = { report: ExpenseReportRecord; isVisible: boolean; onClose: () => void };

/** Asks the reviewers of a report to look at it. */
export function ReportReminderBottomSheet({ report, isVisible, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <TitledSheet
      isTall
      isVisible={isVisible}
      title={t('spend.action.send_reminder')}
      onClose={onClose}
    >
      <Reminder report={report} onSent={onClose} />
    </TitledSheet>
  );
}

function Reminder({ report, onSent }: Pick<Props, 'report'> & { onSent: () => void }) {
  const { t } = useTranslation();
  const [message, setMessage] = useState('');
  const { mutate, isBusy } = useSendApprovalReminder(report.id, {
    onSuccess: (answer) => {
      onSent();
      sayDone(answer);
    },
    onError: sayFailure,
  });
  return (
    <>
      <SheetScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <ReportSummary report={report} />
        <Separator />
        <Field label={t('spend.label.message')}>
          <LongTextInput
            value={message}
            onChangeText={setMessage}
            placeholder={t('spend.placeholder.message')}
          />
        </Field>
      </SheetScrollView>
      <SheetFooter>
        <Button
          text={t('spend.action.send_reminder')}
          loading={isBusy}
          disabled={isBusy}
          onPress={() => mutate(message)}
        />
      </SheetFooter>
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: layoutPadding, paddingTop: 8, gap: 16 },
});
