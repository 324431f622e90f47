import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BottomSheetModal,
  type BottomSheetModalRef,
} from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { SheetScrollView } from '@/components/sheets/BottomSheetModal/SheetScrollView';
import { usePresentBottomSheet } from '@/components/sheets/BottomSheetModal/usePresentBottomSheet';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { getSickYearTexts, type SickYearQuestion } from './getSickYearTexts';

type Props = {
  showSickConfirmationSheet: boolean;
  setShowSickConfirmationSheet: (isShown: boolean) => void;
  /** A leave's preview or details. */
  requestDetails: SickYearQuestion;
  /** The balances follow the leave. */
  onApprove: () => void;
  /** The leave is kept for the record only. */
  onArchive: () => void;
  onCancel?: () => void;
};

/** Asks what a sick leave outside the running sick-leave year does to the balances. */
export function SickLeaveApprovalSheet({
  showSickConfirmationSheet: isShown,
  setShowSickConfirmationSheet: setIsShown,
  requestDetails,
  onApprove,
  onArchive,
  onCancel,
}: Props) {
  const { t } = useTranslation();
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const sheet = useRef<BottomSheetModalRef>(null);
  usePresentBottomSheet(sheet, isShown);

  const { title, description, notes } = getSickYearTexts(t, requestDetails);
  const [secondary, onSecondary] = getSecondary();
  const closeAfter = (act?: () => void) => () => {
    act?.();
    setIsShown(false);
  };

  function getSecondary() {
    const { archive_or_update_employee_leave_required, can_cancel } = requestDetails;
    if (archive_or_update_employee_leave_required)
      return [t('cta.archive_only'), onArchive] as const;
    if (can_cancel) return [t('action.cancel_request'), onCancel] as const;
    return [t('label.close')] as const;
  }

  return (
    <BottomSheetModal
      ref={sheet}
      snapPoints={['45%']}
      enablePanDownToClose={false}
      onDismiss={() => setIsShown(false)}
    >
      <SheetScrollView contentContainerStyle={styles.content}>
        <Avatar
          variant="icon"
          icon={IconEnum.TriangleExclamation}
          color="yellow"
          size="xxl"
          style={styles.icon}
        />
        <Typography variant="titleMedium" align="center">
          {title}
        </Typography>
        <Typography appearance="secondary">{description}</Typography>
        {notes.map((note) => (
          <View key={note} style={styles.note}>
            <Typography appearance="secondary">•</Typography>
            <Typography appearance="secondary" style={styles.noteText}>
              {note}
            </Typography>
          </View>
        ))}
        <Typography variant="labelMedium">
          {t('label.modal.notes.do_you_want_to_proceed_with_this_update')}
        </Typography>
      </SheetScrollView>
      <View style={[paddingBottomHorizontal, styles.buttons]}>
        <Button
          variant="secondary"
          text={secondary}
          style={styles.button}
          onPress={closeAfter(onSecondary)}
        />
        <Button
          text={t('cta.approve_override')}
          style={styles.button}
          onPress={closeAfter(onApprove)}
        />
      </View>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 16, gap: 12 },
  icon: { alignSelf: 'center' },
  note: { flexDirection: 'row', gap: 8 },
  noteText: { flex: 1 },
  buttons: { flexDirection: 'row', gap: 12, paddingTop: 12 },
  button: { flex: 1 },
});
