/*
 * Explains scanning in a sheet with a picture, three numbered steps and a button to begin. It
 * keeps no state and doesn't record that it was shown: the caller controls its visibility and
 * learns of both ways out through callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { SheetFooter, TitledSheet } from '@/components/sheets/TitledSheet/TitledSheet';
import { Badge } from '@/design-system/Badge/Badge';
import { Button } from '@/design-system/Button/Button';
import { receiptInFrame } from '@/design-system/images/illustrations/receiptInFrame';
import { Picture } from '@/design-system/images/Picture';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

/**
 * Pressing the button calls only `onStart`, not `onClose`, so a caller that wants the sheet gone
 * at that point has to hide it in `onStart`.
 */
type Props = { isVisible: boolean; onClose: () => void; onStart: () => void };

/** The steps of scanning, shown before a person's first scan. */
export function ReceiptScanningSteps({ isVisible, onClose, onStart }: Props) {
  const { t } = useTranslation();
  // The order matters, as each number is the index plus one: 1, 2, 3. The texts also serve as
  // React keys, so no two of them may be the same.
  const steps = [
    t('spend.label.get_your_receipt_ready'),
    t('spend.label.take_a_photo_of_the_receipt'),
    t('spend.label.review_receipt_details_and_confirm'),
  ];
  return (
    <TitledSheet
      isVisible={isVisible}
      title={t('spend.label.receipt_scanning_steps')}
      onClose={onClose}
    >
      <View style={styles.content}>
        <Picture source={receiptInFrame} style={styles.guide} />
        {steps.map((step, index) => (
          <View key={step} style={[layoutSharedStyles.rowCenter, layoutSharedStyles.gap12]}>
            <Badge text={index + 1} />
            <Typography style={layoutSharedStyles.flex}>{step}</Typography>
          </View>
        ))}
      </View>
      <SheetFooter>
        <Button text={t('spend.label.get_started')} onPress={onStart} />
      </SheetFooter>
    </TitledSheet>
  );
}

/**
 * The horizontal padding is on the content, so the picture's full width means the width between
 * those margins.
 */
const styles = StyleSheet.create({
  guide: { width: '100%' },
  content: { paddingHorizontal: layoutPadding, paddingVertical: 8, gap: 16 },
});
