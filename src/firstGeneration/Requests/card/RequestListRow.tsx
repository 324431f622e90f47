/*
 * Draws one request of a list as a pressable card with a head, its facts and a foot. The head
 * shows the employee in team lists, and otherwise the type, date and status. The facts come from
 * one of two helpers, depending on the request type, and are drawn by `RequestDetailsLine`. A
 * decision taken from the surrounding context goes before the status in the item, so the card can
 * show the outcome while the item still holds the old status.
 */
import { type ReactNode, use } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { DecisionContext } from '@/components/lists/Decisions/DecidedCell';
import { DECISION_WORDS, DecisionFoot } from '@/components/lists/Decisions/DecisionFoot';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { useShowSehaFeatures } from '@/data/requests/seha/useSehaOrganization';
import { EXPENSE_REPORT_REQUEST_TYPE } from '@/data/spend/spendRequests';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestStatusView } from '@/requests/workflow/RequestStatusView';
import { filterRequestDetail } from '../../data/requests/filterRequestDetail';
import { formatDate } from '../../data/requests/rowTexts';
import { UserInfoView } from '../../widgets/UserInfoView/UserInfoView';
import { getFooterName } from './getFooterName';
import { getReportLines } from './getReportLines';
import { RequestDetailsLine } from './RequestDetailsLine';
import { RequestStatusFooter } from './RequestStatusFooter';

/**
 * The row fetches no request itself: all its data comes from `item`, the context and the Seha
 * setting.
 */
type Props = {
  item: RequestApprovalItem;
  /** Shows the employee instead of the request's status. */
  isTeam: boolean;
  /**
   * Belongs to the whole card, including the head and the facts.
   */
  onPress: () => void;
  /** Buttons that replace the status. */
  children?: ReactNode;
};

/** A request in this generation's lists, as a card. A press opens the request. */
export function RequestListRow({ item, isTeam, onPress, children }: Props) {
  const { theme } = useAppContext();
  const text = TextStyles(theme);
  const isSehaShown = useShowSehaFeatures();
  const { t } = useTranslation();
  // Empty while nothing has been decided. Once it is set, the status view takes both its type and
  // its translated words from it, so that colour and text can't disagree.
  const decision = use(DecisionContext);
  // `request` may be missing, hence the optional access below; the card is then drawn without a
  // date and a status.
  const { request, request_type, request_type_i18n, employee } = item;
  // Only the presence of the key counts, so an id of null also marks the request as automated. The
  // empty object stands in for missing metadata, on which `in` would throw.
  const isAutomated = 'automation_event_action_id' in (request?.metadata ?? {});
  // Expense reports have lines of their own. For the other types, the last argument is true only
  // in a team list with Seha features shown; one's own list passes false even if they are on.
  const lines =
    request_type === EXPENSE_REPORT_REQUEST_TYPE
      ? getReportLines(item)
      : filterRequestDetail(request_type, item, isTeam && isSehaShown);
  // Shared by the rule above the facts and the one above the foot, so both follow the theme
  // together.
  const line = { borderColor: theme.BORDER };
  // The `bottomContent` of a line from the helpers is an employee, not an element, so it is taken
  // out and wrapped in a `UserInfoView`. The title serves as key, which means that two lines of
  // one request need different titles. In the foot, `children` replace the status unless they are
  // null or undefined; a caller that passes false gets neither.
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.card,
        { backgroundColor: theme.WHITE },
        pressed && styles.pressed,
      ]}
    >
      {isTeam ? (
        <UserInfoView
          dateTime={request?.created_at}
          employee={{ ...employee, full_name_i18n: employee?.name }}
        />
      ) : (
        <View style={styles.head}>
          <View style={styles.title}>
            <CustomText text={request_type_i18n} style={text.textSemiBold16Blackish} />
            <CustomText
              text={formatDate(request?.created_at, 'ddd, D MMM, YYYY h:mm A')}
              style={text.textRegular12Gray500}
            />
          </View>
          <RequestStatusView
            statusType={decision ?? request?.status}
            statusTitleI18n={decision ? t(DECISION_WORDS[decision].text) : request?.status_i18n}
            is_automation={isAutomated}
          />
        </View>
      )}
      {lines.length > 0 ? (
        <View style={[styles.lines, line]}>
          {lines.map(({ bottomContent, ...fact }) => (
            <RequestDetailsLine
              key={fact.titleI18n}
              {...fact}
              is_automation={isAutomated}
              bottomContent={
                bottomContent ? <UserInfoView hideRightSection employee={bottomContent} /> : null
              }
            />
          ))}
        </View>
      ) : null}
      <View style={[styles.foot, line]}>
        <DecisionFoot isLined={false}>
          {children ?? (
            <RequestStatusFooter
              statusType={request?.status}
              empName={getFooterName(item, isTeam)}
              style={styles.status}
            />
          )}
        </DecisionFoot>
      </View>
    </Pressable>
  );
}

/**
 * The card has no bottom padding because the foot closes it; the status there is at least 44
 * points high and brings its own space.
 */
const styles = StyleSheet.create({
  card: {
    gap: 16,
    paddingHorizontal: 16,
    paddingTop: 16,
    borderRadius: 16,
    boxShadow: '0px 1px 3px rgba(16, 24, 40, 0.1)',
  },
  pressed: { opacity: 0.8 },
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 8 },
  title: { flex: 1, gap: 4 },
  lines: { gap: 12, paddingTop: 16, borderTopWidth: 1 },
  foot: { borderTopWidth: 1 },
  status: { minHeight: 44 },
});
