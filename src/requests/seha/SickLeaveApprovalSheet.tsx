/*
 * Asks the user to approve a sick leave that affects another sick-leave year, or to take the
 * second option, which is archive, cancel or plain close. The parent owns visibility through a
 * flag and its setter, and the flag drives the sheet through a ref. The texts come from
 * `getSickYearTexts`, the second button from the flags in `requestDetails`. Both buttons run their
 * callback and then close the sheet, whose height follows the measured content.
 */
import { useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import {
  BottomSheetModal,
  type BottomSheetModalRef,
} from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { SheetScrollView } from '@/components/sheets/BottomSheetModal/SheetScrollView';
import { HANDLE_HEIGHT } from '@/components/sheets/BottomSheetModal/useContentHeight';
import { usePresentBottomSheet } from '@/components/sheets/BottomSheetModal/usePresentBottomSheet';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { SCREEN_HEIGHT } from '@/design-system/layout/screenSize';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { getSickYearTexts, type SickYearQuestion } from './getSickYearTexts';

/** A part of the screen behind the sheet stays visible. */
const MOST_HEIGHT = SCREEN_HEIGHT * 0.9;

type Props = {
  showSickConfirmationSheet: boolean;
  setShowSickConfirmationSheet: (isShown: boolean) => void;
  /** A leave's preview or details. */
  requestDetails: SickYearQuestion;
  /** The leave is being reloaded, or a decision on it is being sent. */
  isBusy?: boolean;
  /** The sick-leave balances are adjusted to the leave. */
  onApprove: () => void;
  /** The leave is archived and doesn't change any balance. */
  onArchive: () => void;
  /**
   * Used when the leave can be cancelled and archiving isn't offered. If it is left out, that
   * button just closes the sheet.
   */
  onCancel?: () => void;
};

/** Asks whether a sick leave outside the current sick-leave year changes the balances. */
export function SickLeaveApprovalSheet({
  showSickConfirmationSheet: isShown,
  setShowSickConfirmationSheet: setIsShown,
  requestDetails,
  isBusy = false,
  onApprove,
  onArchive,
  onCancel,
}: Props) {
  const { t } = useTranslation();
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const sheet = useRef<BottomSheetModalRef>(null);
  usePresentBottomSheet(sheet, isShown);
  // Estimates, replaced by the measured heights when the sheet opens.
  const [heights, setHeights] = useState({ text: 400, buttons: 72 });

  const { title, description, notes } = getSickYearTexts(t, requestDetails);
  // Works before the definition below because function declarations are hoisted.
  const [secondary, onSecondary] = getSecondary();
  // Makes a layout handler for one part. The update builds on the latest state and replaces one
  // key, so text and buttons can report in the same batch without undoing each other.
  const measure =
    (part: keyof typeof heights) =>
    ({ nativeEvent }: LayoutChangeEvent) =>
      setHeights((others) => ({ ...others, [part]: nativeEvent.layout.height }));
  // Runs the action first, then hides the sheet without waiting for a result, so the parent has to
  // show progress and errors itself. With no action it simply closes.
  const closeAfter = (act?: () => void) => () => {
    act?.();
    setIsShown(false);
  };

  // The order decides: a leave with both flags set offers archiving, not cancelling.
  function getSecondary() {
    const { archive_or_update_employee_leave_required, can_cancel } = requestDetails;
    if (archive_or_update_employee_leave_required)
      return [t('cta.archive_only'), onArchive] as const;
    if (can_cancel) return [t('action.cancel_request'), onCancel] as const;
    // No second element, so `onSecondary` is undefined and the button stays enabled while busy;
    // closing is possible even then.
    return [t('label.close')] as const;
  }

  // The height is handle plus text plus buttons, up to the cap. On a screen 800 high the cap is
  // 720, so a text of 700 with buttons of 72 exceeds it: the text scrolls, while the buttons stay
  // in view outside the scroll area. Dragging down doesn't close the sheet, and `onDismiss` resets
  // the parent's flag however it goes away.
  return (
    <BottomSheetModal
      ref={sheet}
      snapPoints={[Math.min(HANDLE_HEIGHT + heights.text + heights.buttons, MOST_HEIGHT)]}
      enablePanDownToClose={false}
      onDismiss={() => setIsShown(false)}
    >
      <SheetScrollView>
        <View style={styles.content} onLayout={measure('text')}>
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
        </View>
      </SheetScrollView>
      <View style={[paddingBottomHorizontal, styles.buttons]} onLayout={measure('buttons')}>
        <Button
          variant="secondary"
          text={secondary}
          disabled={isBusy && onSecondary !== undefined}
          style={styles.button}
          onPress={closeAfter(onSecondary)}
        />
        <Button
          text={t('cta.approve_override')}
          disabled={isBusy}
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
