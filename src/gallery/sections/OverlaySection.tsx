/*
 * Opens four kinds of overlay from four buttons, each with its own way of control. The sheet is
 * opened through a ref, the card and the loading cover follow boolean state, and the toast is a
 * direct call on Toast with nothing kept here. The card closes by its button or by its own
 * onClose, whereas the loading cover goes away by a timer.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { AppModal } from '@/components/sheets/AppModal/AppModal';
import {
  BottomSheetModal,
  type BottomSheetModalRef,
} from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { SheetScrollView } from '@/components/sheets/BottomSheetModal/SheetScrollView';
import { Button } from '@/design-system/Button/Button';
import { Toast } from '@/design-system/Toast/Toast';
import { Typography } from '@/design-system/Typography/Typography';
import { sample } from '../sample';

/**
 * Thirty rows give the sheet's scroll view something to scroll. The number keeps each text unique,
 * as the text is also the React key.
 */
const lines = Array.from({ length: 30 }, (_, index) =>
  sample(`Line ${index + 1}`, `السطر ${index + 1}`),
);

/** Everything that covers the screen: sheet, modal card, loading cover and toast. */
export function OverlaySection() {
  // Null until the sheet has mounted, hence the optional call in the button, which then does
  // nothing.
  const sheet = useRef<BottomSheetModalRef>(null);
  const [isCardOpen, setIsCardOpen] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  // Runs whenever isLoading changes. Turning it on starts a 1.5 second timer that turns it off
  // again, and that second change runs the effect once more, ending at the early return.
  useEffect(() => {
    if (!isLoading) return undefined;
    const timer = setTimeout(() => setIsLoading(false), 1500);
    // Stops the timer if the section unmounts while waiting, so it can't set state afterwards.
    return () => clearTimeout(timer);
  }, [isLoading]);

  return (
    <View style={styles.list}>
      <Button text={sample('Open a sheet', 'فتح لوحة')} onPress={() => sheet.current?.present()} />
      <Button text={sample('Open a card', 'فتح بطاقة')} onPress={() => setIsCardOpen(true)} />
      <Button text={sample('Wait a moment', 'انتظار')} onPress={() => setIsLoading(true)} />
      <Button
        text={sample('Say a failure', 'رسالة خطأ')}
        onPress={() =>
          Toast.danger({
            title: sample(
              'The request could not be sent. Check your connection and try again.',
              'تعذر إرسال الطلب. تحقق من اتصالك ثم حاول مرة أخرى.',
            ),
          })
        }
      />
      <BottomSheetModal ref={sheet} snapPoints={['50%', '90%']}>
        <SheetScrollView contentContainerStyle={styles.page}>
          {lines.map((line) => (
            <Typography key={line}>{line}</Typography>
          ))}
        </SheetScrollView>
      </BottomSheetModal>
      <AppModal isVisible={isCardOpen} onClose={() => setIsCardOpen(false)}>
        <View style={styles.card}>
          <Typography>{sample('A card', 'بطاقة')}</Typography>
          <Button text={sample('Close', 'إغلاق')} onPress={() => setIsCardOpen(false)} />
        </View>
      </AppModal>
      <LoadingModal loading={isLoading} />
    </View>
  );
}

/**
 * The card rounds only its top corners, and Start and End make those follow the layout direction.
 */
const styles = StyleSheet.create({
  list: { gap: 12 },
  page: { gap: 12, padding: 16 },
  card: {
    gap: 16,
    padding: 24,
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    backgroundColor: '#fff',
  },
});
