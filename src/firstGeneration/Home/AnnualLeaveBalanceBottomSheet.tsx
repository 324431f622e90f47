/*
 * Shows the annual leave figures in a modal panel that the parent opens and closes. The three
 * balances come in as props, so nothing is loaded here. Each goes through BalanceRow, which turns
 * a number into a translated count of days and a missing value into a dash. The close button and
 * the modal itself report to the same onClose.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppModal } from '@/components/sheets/AppModal/AppModal';
import { Button } from '@/design-system/Button/Button';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { BOTTOM_NAVIGATION_SPACING } from '@/design-system/layout/layoutConstants';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import type { TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { keepSign } from '@/utils/keepLeftToRight';
import { styles } from './styles';

/**
 * Null and undefined are allowed because the figures come straight from a response that may be
 * absent or lack them.
 */
type Days = number | null | undefined;

type Props = {
  isVisible: boolean;
  /**
   * Must set isVisible to false in the parent, since the sheet keeps no open state of its own.
   */
  onClose: () => void;
  availableBalance: Days;
  annualEntitlement: Days;
  yearEndBalance: Days;
};

/**
 * Number.isFinite accepts real numbers only, so null, undefined and NaN give '-', while 0 is a
 * balance and is shown as one. For example, -2 becomes the string '-2', is put into the translated
 * text, and then passes through keepSign.
 */
function BalanceRow({ label, days }: { label: TranslationKey; days: Days }) {
  const { t, tText } = useTranslation();
  const text = TextStyles(useAppContext().theme);
  // The plural key and a string as count make every number use the same form of "days".
  const value = Number.isFinite(days)
    ? keepSign(tText('label.count_of_days_other', { count: String(days) }))
    : '-';
  return (
    <View style={own.row}>
      <CustomText text={t(label)} style={text.textRegular14Gray600} />
      <CustomText text={value} style={text.textMedium14Gray900} />
    </View>
  );
}

export function AnnualLeaveBalanceBottomSheet({
  isVisible,
  onClose,
  availableBalance,
  annualEntitlement,
  yearEndBalance,
}: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  // The bottom inset is added to the fixed spacing, so the close button stays clear of the
  // system's area at the screen edge.
  const { bottom } = useSafeAreaInsets();
  return (
    <AppModal isVisible={isVisible} onClose={onClose}>
      <View style={[own.panel, { paddingBottom: bottom + BOTTOM_NAVIGATION_SPACING }]}>
        <View style={[styles(theme).circle56, own.icon]}>
          <Icon icon={IconEnum.UmbrellaBeach} appearance={null} style={own.yellow} />
        </View>
        <CustomText
          text={t('label.annual_leave_balance')}
          style={[TextStyles(theme).textSemiBold20GRAY900, own.title]}
        />
        <View style={own.rows}>
          <BalanceRow label="label.available_to_use" days={availableBalance} />
          <BalanceRow label="label.annual_entitlement" days={annualEntitlement} />
          <BalanceRow label="label.projected_at_year-end" days={yearEndBalance} />
        </View>
        <Button variant="secondary" size="m" text={t('label.close')} onPress={onClose} />
      </View>
    </AppModal>
  );
}

/**
 * Only the top corners are rounded, because the panel ends at the bottom edge. Start and end are
 * used in place of left and right, so the layout also holds in right-to-left languages.
 */
const own = StyleSheet.create({
  panel: {
    gap: 16,
    padding: 16,
    paddingTop: 24,
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    backgroundColor: appColors.WHITE,
  },
  icon: { alignSelf: 'center', backgroundColor: appColors.Yellow50 },
  yellow: { color: appColors.Yellow500 },
  title: { textAlign: 'center' },
  rows: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: appColors.GRAY50 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
});
