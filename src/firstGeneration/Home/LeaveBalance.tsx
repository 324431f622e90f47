/*
 * Shows two cards on home: the available annual leave and the number of days with incomplete
 * records. Both come from one overview query for the current employee. A press on the leave card
 * opens a sheet with further figures from the same annual entry, so the sheet needs no request of
 * its own. Showing the section and opening the sheet are each reported as an event.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Strip } from '@/components/lists/Strip/Strip';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { HOMESCREENV2_EVENTS } from '@/core/telemetry/HOMESCREENV2_EVENTS';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { useLeaveBalanceOverview } from '../data/attendance/leaveBalanceOverviewQuery';
import { useHomeEvent } from '../data/session/useHomeEvent';
import { AnnualLeaveBalanceBottomSheet } from './AnnualLeaveBalanceBottomSheet';
import { styles } from './styles';

export function LeaveBalance() {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const text = TextStyles(theme);
  const { title, strip, card, balanceCard, circle32 } = styles(theme);
  const employeeId = useCurrentUser((employee) => employee?.id);
  const { data, error, refetch } = useLeaveBalanceOverview(employeeId);
  // The list holds one entry per kind of leave, and the first one of type 'Annual' is used.
  // Without data, without a list or without such an entry this is undefined, and the sheet then
  // shows dashes.
  const annual = data?.employee_leaves?.find(({ leave_type }) => leave_type === 'Annual');
  // Null is turned into undefined, so the card has one check for a missing balance. A balance of 0
  // passes and is shown as 0.00.
  const days = annual?.available_balance ?? undefined;
  const [isSheetOpen, setIsSheetOpen] = useState(false);

  const sendEvent = useHomeEvent();
  // An effect event calls the latest sendEvent without being a dependency, which lets the effect
  // below keep an empty list.
  const reportView = useEffectEvent(() => sendEvent(HOMESCREENV2_EVENTS.BALANCE_CARD_VIEWED));
  // Runs on mount, so new data or a new render does not report the view again.
  useEffect(() => reportView(), []);

  // A failure replaces the cards only if there is no data, so a failed reload leaves the earlier
  // figures in place. The balance has two decimals: 12.5 is shown as 12.50. The count of
  // incomplete records falls back to '-' when the data lacks it, and because of the ?? a count of
  // 0 stays 0.
  return (
    <View style={own.section}>
      <CustomText text={t('label.remaining_balance')} style={[text.textSemiBold16GRAY900, title]} />
      {error && !data ? (
        <LoadFailure error={error} onRetry={refetch} isSmall />
      ) : (
        <Strip contentContainerStyle={[strip, own.strip]}>
          <Pressable
            role="button"
            onPress={() => {
              // Sent for every press on the card, not once per mount like the view event.
              sendEvent(HOMESCREENV2_EVENTS.LEAVES_VIEW_MORE);
              setIsSheetOpen(true);
            }}
            style={[card, balanceCard]}
          >
            <View style={[circle32, { backgroundColor: appColors.Yellow50 }]}>
              <Icon icon={IconEnum.UmbrellaBeach} size={4} appearance={null} style={own.yellow} />
            </View>
            <CustomText
              text={t('label.annual_balance')}
              numberOfLines={1}
              style={text.textRegular14Gray600}
            />
            <CustomText
              text={days === undefined ? undefined : Number(days).toFixed(2)}
              style={text.textSemiBold24GRAY900}
            />
            <View style={own.more}>
              <CustomText text={t('label.view_more')} style={text.textMedium12SecondaryBlack} />
              <Icon icon={IconEnum.ArrowRight} size={3} flipForRTL />
            </View>
          </Pressable>
          <View style={[card, balanceCard]}>
            <View style={[circle32, { backgroundColor: appColors.Teal50 }]}>
              <Icon icon={IconEnum.ClockRotateLeft} size={4} appearance={null} style={own.teal} />
            </View>
            <CustomText
              text={t('days_with_incomplete_records')}
              numberOfLines={1}
              style={text.textRegular14Gray600}
            />
            <CustomText
              text={data && (data.incomplete_records_count ?? '-')}
              style={text.textSemiBold24GRAY900}
            />
          </View>
        </Strip>
      )}
      <AnnualLeaveBalanceBottomSheet
        isVisible={isSheetOpen}
        onClose={() => setIsSheetOpen(false)}
        availableBalance={annual?.available_balance}
        annualEntitlement={annual?.annual_entitlement}
        yearEndBalance={annual?.year_end_balance}
      />
    </View>
  );
}

/**
 * The wide padding at the end lets the last card scroll further in from the edge.
 */
const own = StyleSheet.create({
  section: { gap: 12 },
  // Room for the cards' shadows.
  strip: { paddingVertical: 4, paddingEnd: 80 },
  more: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  yellow: { color: appColors.Yellow500 },
  teal: { color: appColors.Teal600 },
});
