/*
 * Draws the coloured band at the top of the payslip modal: a centred title with a close button,
 * then the net salary and, if known, a badge with the payment method. The values are read from the
 * report with optional access, so the band and its close button also appear without a report.
 * Amounts go through the `format` function of the modal, which holds the currency.
 */
import { StyleSheet, View } from 'react-native';
import type { PayslipReport } from '@/data/finance/payslipDetails';
import { Badge } from '@/design-system/Badge/Badge';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';

type Props = {
  report: PayslipReport | null | undefined;
  /**
   * Called with undefined when there is no report, so it has to cope with a missing amount.
   */
  format: (amount: number | null | undefined) => string;
  onClose: () => void;
};

/** The month of the payslip, the net salary and how it was paid. */
export function PayslipModalHeader({ report, format, onClose }: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const text = TextStyles(theme);
  // Without a method the badge is left out, rather than showing 'paid by' with nothing after it.
  const method = report?.employee?.payment_method;
  return (
    <View style={[styles.band, { backgroundColor: theme.PRIMARY700 }]}>
      <View style={styles.titleLine}>
        <CustomText
          text={[report?.month_year, t('payslip').trim()].filter(Boolean).join(' ')}
          role="heading"
          numberOfLines={1}
          style={[text.textSemiBold16White, styles.title]}
        />
        <Pressable
          role="button"
          aria-label={t('label.close')}
          hitSlop={12}
          onPress={onClose}
          style={styles.close}
        >
          <IconCreator Icon={drawings.close} size={15} color={appColors.WHITE} />
        </Pressable>
      </View>
      <CustomText text={t('net_salary')} style={text.textMedium16White} />
      <View style={styles.paid}>
        <CustomText
          text={format(report?.net_salary)}
          style={[text.textSemiBold24GRAY900, styles.net]}
        />
        {method ? (
          <Badge
            appearance="success"
            variant="secondary"
            size="m"
            text={`${t('paid_by')} ${method}`}
          />
        ) : null}
      </View>
    </View>
  );
}

/**
 * `close` is positioned absolutely, so it takes no room in the line and the title stays centred;
 * the title's margins of 32 on both sides keep long text from running under it. `end` instead of
 * `right` follows the writing direction. `net` comes after the text preset in the style array, so
 * its white replaces the preset's grey.
 */
const styles = StyleSheet.create({
  band: { paddingTop: 12, paddingBottom: 16, paddingHorizontal: 16, gap: 4 },
  titleLine: { minHeight: 32, marginBottom: 12, justifyContent: 'center' },
  title: { marginHorizontal: 32, textAlign: 'center' },
  close: { position: 'absolute', end: 0 },
  paid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  net: { color: appColors.WHITE },
});
