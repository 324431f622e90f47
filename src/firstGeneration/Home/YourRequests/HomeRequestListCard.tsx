/*
 * Lays out one request as a card of fixed size, for the employee's own list as well as the team's.
 * It turns the request item into short texts, takes icon and colors from the type of request, and
 * hands each detail to HomeRequestDetailsLine. The foot is open to the caller: HomeTeamRequests
 * puts decision buttons there, and without children the card shows the pending label and a name.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { useShowSehaFeatures } from '@/data/requests/seha/useSehaOrganization';
import { EXPENSE_REPORT_REQUEST_TYPE } from '@/data/spend/spendRequests';
import { IconCreator } from '@/design-system/images/IconCreator';
import { UserAvatar } from '@/design-system/images/UserAvatar';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { DATE_FORMAT } from '@/utils/dateFormats';
import { getLocalizedFullName } from '@/utils/personNames';
import { filterRequestDetailV2 } from '../../data/requests/filterRequestDetailV2';
import { formatDate } from '../../data/requests/rowTexts';
import { LegacyCard } from '../../widgets/LegacyCard/LegacyCard';
import { getReportFacts } from '../../widgets/RequestRows/getReportFacts';
import { HomeRequestDetailsLine } from './HomeRequestDetailsLine';
import { REQUEST_CARD_HEIGHT, REQUEST_CARD_WIDTH } from './requestCardSize';
import { useRequestTypeStyles } from './useRequestTypeStyles';

type Props = {
  item: RequestApprovalItem;
  /** Shows the employee's name instead of the type of request. */
  teamRequest: boolean;
  /**
   * Called for a press on the card outside the decision buttons, which handle their own presses.
   */
  onPressCard: () => void;
  /** Buttons that replace the label "Pending". */
  children?: ReactNode;
};

/** A pending request as a card on home. */
export function HomeRequestListCard({ item, teamRequest, onPressCard, children }: Props) {
  const { t } = useTranslation();
  const text = TextStyles(useAppContext().theme);
  const isSehaShown = useShowSehaFeatures();
  // The pill with the request's name takes its icon, text color and background from the type, so
  // the three stay matched.
  const { icon, textColor, backgroundColor } = useRequestTypeStyles(item.request_type);
  const { request, employee, assignee, request_type } = item;
  const date = formatDate(request?.created_at, DATE_FORMAT);
  // A missing number leaves a bare "#", while 42 gives "#42".
  const number = `#${request?.sequential_id ?? ''}`;
  // Uses || rather than ??, so an empty name of the canceller also falls back to the assignee.
  const name = request?.cancelled_by?.name || getLocalizedFullName(assignee);
  // The label is trimmed and empty parts are dropped before joining, so exactly one space
  // separates label and name. With "by " and no name, the result is "by" without a trailing space.
  const by = [t('label.by').trim(), name].filter(Boolean).join(' ');
  // Expense reports get their lines from getReportFacts, the other types from
  // filterRequestDetailV2. The last argument there is true only on team cards, and only if the
  // Seha features are shown, so an employee's own card passes false.
  const details =
    request_type === EXPENSE_REPORT_REQUEST_TYPE
      ? getReportFacts(item)
      : filterRequestDetailV2(request_type, item, teamRequest && isSehaShown);
  // The whole card is one button. Children such as HomeCardDecision lie inside it and must catch
  // their own presses, or those would open the request.
  return (
    <Pressable
      testID="request-list-card"
      role="button"
      onPress={onPressCard}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <LegacyCard containerStyle={styles.card}>
        <View style={styles.body}>
          <View style={styles.head}>
            {teamRequest ? <UserAvatar url={employee?.avatar_thumb} style={styles.avatar} /> : null}
            <View style={styles.title}>
              <CustomText
                numberOfLines={1}
                text={teamRequest ? getLocalizedFullName(employee) : item.request_type_i18n}
                style={teamRequest ? text.textSemiBold14Gray700 : text.textSemiBold16Blackish}
              />
              <CustomText numberOfLines={1} text={number} style={text.textRegular12Gray500} />
            </View>
            <CustomText text={date} style={text.textRegular12Gray500} />
          </View>
          <View style={[styles.pill, { backgroundColor }]}>
            <IconCreator Icon={icon} size={14} color={textColor} />
            <CustomText
              numberOfLines={1}
              text={item.request_name_i18n}
              style={[text.textMedium12Gray900, styles.name, { color: textColor }]}
            />
          </View>
          <View style={styles.lines}>
            {details.map((line, index) => (
              <HomeRequestDetailsLine key={index} {...line} />
            ))}
          </View>
        </View>
        {children ?? (
          <View style={styles.foot}>
            <View style={styles.pending}>
              <CustomText text={t('status.pending')} style={text.textMedium12Gray900} />
            </View>
            <CustomText
              numberOfLines={1}
              text={by}
              style={[text.textRegular12Gray500, styles.name]}
            />
          </View>
        )}
      </LegacyCard>
    </Pressable>
  );
}

/**
 * The card has a fixed height, so long content must give way: the body may shrink and clips what
 * doesn't fit, while the foot keeps its 38 points at the bottom. That height matches the buttons
 * in HomeCardDecision.
 */
const styles = StyleSheet.create({
  pressed: { opacity: 0.8 },
  card: {
    width: REQUEST_CARD_WIDTH,
    height: REQUEST_CARD_HEIGHT,
    justifyContent: 'space-between',
    borderWidth: 0,
  },
  body: { flexShrink: 1, gap: 12, overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  title: { flex: 1, gap: 4 },
  pill: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    maxWidth: '100%',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 20,
  },
  name: { flexShrink: 1 },
  lines: { gap: 2 },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    height: 38,
  },
  pending: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 16,
    backgroundColor: appColors.Yellow50,
  },
});
