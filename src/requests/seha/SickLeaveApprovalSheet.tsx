import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BottomSheetModal,
  type BottomSheetModalRef,
} from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { SheetScrollView } from '@/components/sheets/BottomSheetModal/SheetScrollView';
import { useContentHeight } from '@/components/sheets/BottomSheetModal/useContentHeight';
import { usePresentBottomSheet } from '@/components/sheets/BottomSheetModal/usePresentBottomSheet';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { SCREEN_HEIGHT } from '@/design-system/layout/screenSize';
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
};

/** Asks what a sick leave outside the running sick-leave year does to the balances. */
export function SickLeaveApprovalSheet({
  showSickConfirmationSheet: isShown,
  setShowSickConfirmationSheet: setIsShown,
  requestDetails,
  onApprove,
  onArchive,
}: Props) {
  const { t } = useTranslation();
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const sheet = useRef<BottomSheetModalRef>(null);
  const { height, measure } = useContentHeight(360);
  const [buttonsHeight, setButtonsHeight] = useState(80);
  usePresentBottomSheet(sheet, isShown);

  const { title, description, notes } = getSickYearTexts(t, requestDetails);
  const [secondary, onSecondary] = getSecondary();
  const closeAfter = (act?: () => void) => () => {
    act?.();
    setIsShown(false);
  };

  function getSecondary() {
    if (requestDetails.archive_or_update_employee_leave_required)
      return [t('cta.archive_only'), onArchive] as const;
    // The question needs an answer that means no.
    return [t('label.close')] as const;
  }

  return (
    <BottomSheetModal
      ref={sheet}
      // All of the text has to be read before the decision.
      snapPoints={[Math.min(height + buttonsHeight, SCREEN_HEIGHT * 0.9)]}
      enablePanDownToClose={false}
      onDismiss={() => setIsShown(false)}
    >
      <SheetScrollView>
        <View style={styles.content} onLayout={measure}>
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
      <View
        style={[paddingBottomHorizontal, styles.buttons]}
        onLayout={({ nativeEvent }) => setButtonsHeight(nativeEvent.layout.height)}
      >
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
