/*
 * Lets a person write a text about a report and send it through the caller's `onSend`. The text
 * lives in a draft stored under a name made of the kind and the report, so it can outlast the
 * sheet. Pressing the button first checks a required text, then waits for the outcome, and drops
 * the draft only if the text was taken.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SheetScrollView } from '@/components/sheets/BottomSheetModal/SheetScrollView';
import { SheetFooter, TitledSheet } from '@/components/sheets/TitledSheet/TitledSheet';
import type { Outcome } from '@/core/query/runWrite';
import { useDraft } from '@/core/session/useDraft';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import type { SpendId } from '@/data/spend/useSpendWrite';
import { Button } from '@/design-system/Button/Button';
import { FIELD_GAP } from '@/design-system/Field/errorLine';
import { Field } from '@/design-system/Field/Field';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Separator } from '@/design-system/Separator/Separator';
import { useTranslation } from '@/i18n/useTranslation';
import { LongTextInput } from './LongTextInput';
import { ReportSummary } from './ReportSummary';

/**
 * Part of the draft's name: for report 7, a comment and a reminder are kept apart as `comment on
 * report 7` and `reminder on report 7`.
 */
type MessageKind = 'comment' | 'reminder';

/** The name under which a typed text is kept until it has been sent. */
export const nameMessage = (kind: MessageKind, reportId: SpendId) =>
  `${kind} on report ${reportId}`;

type MessageProps = {
  report: ExpenseReportRecord;
  kind: MessageKind;
  label: string;
  placeholder: string;
  actionText: string;
  /** An empty text can't be sent. */
  isRequired?: boolean;
  /**
   * Owned by the caller's write. While it is true, the text is read-only, so what is on screen
   * stays the text being sent.
   */
  isBusy: boolean;
  /** The caller closes the sheet once the text has been sent. */
  onSend: (text: string) => Promise<Outcome<unknown>>;
};

type Props = MessageProps & { isVisible: boolean; title: string; onClose: () => void };

/** Sheet for a comment or a reminder about a report. */
export const ReportMessageSheet = ({ isVisible, title, onClose, ...message }: Props) => (
  <TitledSheet isTall isFixed isVisible={isVisible} title={title} onClose={onClose}>
    <Message {...message} />
  </TitledSheet>
);

function Message({
  report,
  kind,
  label,
  placeholder,
  actionText,
  isRequired = false,
  isBusy,
  onSend,
}: MessageProps) {
  const { t } = useTranslation();
  // The report's id is in the name, so a text begun for one report doesn't turn up in another.
  const [text, setText] = useDraft(nameMessage(kind, report.id), '');
  // Holds the error back until the first attempt to send, so that a fresh, empty field isn't
  // marked at once.
  const [hasTried, setHasTried] = useState(false);
  // Spaces alone count as missing. It is worked out on each render, so the error goes as soon as
  // something is typed.
  const isMissing = isRequired && !text.trim();
  const send = async () => {
    setHasTried(isMissing);
    if (isMissing) return;
    // The text is passed on as typed, with its outer spaces.
    const { status } = await onSend(text);
    // With any other status the draft stays, and the person can try again without retyping.
    if (status === 'taken') setText(undefined);
  };
  return (
    <>
      <SheetScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <ReportSummary report={report} />
        <Separator />
        <Field
          label={label}
          required={isRequired}
          errors={hasTried && isMissing ? t('spend.label.required') : undefined}
        >
          <LongTextInput
            isFirst
            value={text}
            readOnly={isBusy}
            onChangeText={setText}
            placeholder={placeholder}
            appearance={hasTried && isMissing ? 'danger' : 'default'}
          />
        </Field>
      </SheetScrollView>
      <SheetFooter>
        <Button text={actionText} loading={isBusy} disabled={isBusy} onPress={() => void send()} />
      </SheetFooter>
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: layoutPadding, paddingTop: 8, gap: FIELD_GAP },
});
