import { use } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { homeSharedStyles } from '@/components/lists/Carousel/homeSharedStyles';
import { DecisionContext } from '@/components/lists/Decisions/DecidedCell';
import { DecisionBadge } from '@/components/lists/Decisions/DecisionBadge';
import { DecisionFoot } from '@/components/lists/Decisions/DecisionFoot';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { FinanceCurrency } from '@/data/finance/currencyQueries';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { isWaitingFor } from '@/data/requests/rights/isWaitingFor';
import {
  resolveSehaVerificationStatus,
  shouldShowSehaListSubStatus,
} from '@/data/requests/seha/sehaVerificationStatus';
import { useSehaOrganization } from '@/data/requests/seha/useSehaOrganization';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { Badge } from '@/design-system/Badge/Badge';
import { Card } from '@/design-system/Card/Card';
import { useCardThemedStyles } from '@/design-system/layout/useCardThemedStyles';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { formatDay } from '@/utils/dateFormats';
import { toSentenceCase } from '@/utils/texts';
import { SehaVerificationBadge } from '../../seha/SehaVerificationBadge';
import { getPhotoAddress } from '../RequestEmployeeCard/getPhotoAddress';
import { getRequestItemAdditionalInfo } from './getRequestItemAdditionalInfo';
import { getRequestItemKeyInfo } from './getRequestItemKeyInfo';
import { InfoLine } from './InfoLine';
import { openRequestItem } from './openRequestItem';
import { RequestsListItemButtons } from './RequestsListItemButtons';
import { getRequestItemBadgeAppearance } from './requestItemBadges';

/**
 * On a small phone, a text with more characters, such as a report's title, may cut off the amount
 * behind it.
 */
const LONG = 25;

type Props = {
  item: RequestApprovalItem;
  /** The row shows the employee and, if the viewer has to decide, the buttons for that. */
  isTeamRequest?: boolean;
  currencyList?: readonly FinanceCurrency[];
  containerStyle?: StyleProp<ViewStyle>;
  /** Called after the request was opened. */
  onPress?: () => void;
  onApprovePress?: () => void;
  onRejectPress?: () => void;
};

const { flex, flexGrow, flexShrink, gap4, gap8, justifyCenter, mt4, row, rowCenter } =
  layoutSharedStyles;

/** A component of its own, so that only rows of sick leaves query the company. */
function SehaStatus({ request }: Pick<RequestApprovalItem, 'request'>) {
  const { isCountryPending, showSehaFeatures: isShown } = useSehaOrganization();
  const isDecided = use(DecisionContext) !== undefined;
  if (!isShown && !isCountryPending) return null;
  return (
    <SehaVerificationBadge
      status={resolveSehaVerificationStatus(request)}
      // Rendered invisibly until it is known whether the company uses Seha: it can take a line of
      // its own and would move the buttons. After a decision, the new status is shown in its place.
      style={[flexShrink, (!isShown || isDecided) && styles.unseen]}
    />
  );
}

/** A row of a list of requests: a card that opens the request. */
export function RequestsListItem({
  item,
  isTeamRequest = false,
  currencyList,
  containerStyle,
  onPress,
  onApprovePress,
  onRejectPress,
}: Props) {
  const { t, locale } = useTranslation();
  const { themedStyles } = useCardThemedStyles();
  const navigation = useAppNavigation();
  const userId = useCurrentUser((user) => user?.id);
  const { request, employee, received_at } = item;
  const name = (locale === 'ar' && employee?.name_ar) || employee?.name;
  const photo = getPhotoAddress(employee?.avatar);
  const keyInfo = getRequestItemKeyInfo(item, currencyList, t);
  const additionalInfo = getRequestItemAdditionalInfo(item, currencyList, t);
  const isSideBySide = isTeamRequest && !(typeof keyInfo === 'string' && keyInfo.length > LONG);

  return (
    <Card
      interactive
      style={[themedStyles.container, justifyCenter, containerStyle]}
      contentWrapperStyle={flexGrow}
      onPress={() => {
        if (openRequestItem(item, { navigation, userId, isTeamRequest })) onPress?.();
      }}
    >
      <View style={[rowCenter, gap4, styles.head]}>
        <Typography variant="bodySmall" appearance="tertiary" style={styles.date}>
          {formatDay(received_at || request?.created_at)}
        </Typography>
        <DecisionBadge style={homeSharedStyles.badge}>
          <Badge
            text={request?.status_i18n ?? ''}
            appearance={getRequestItemBadgeAppearance(item)}
            style={homeSharedStyles.badge}
          />
        </DecisionBadge>
        {isTeamRequest && shouldShowSehaListSubStatus(request, true) ? (
          <SehaStatus request={request} />
        ) : null}
      </View>
      <View style={[row, gap8, mt4]}>
        {isTeamRequest ? <Avatar key={photo} size="l" name={name} source={photo} /> : null}
        <View style={flex}>
          <Typography variant="titleSmall" appearance="secondary">
            {toSentenceCase(item.request_type_i18n ?? '')}
          </Typography>
          {isTeamRequest ? <Typography appearance="tertiary">{name}</Typography> : null}
          <InfoLine more={isSideBySide ? additionalInfo : undefined}>{keyInfo}</InfoLine>
          {!isSideBySide && additionalInfo ? <InfoLine>{additionalInfo}</InfoLine> : null}
        </View>
      </View>
      {isTeamRequest && isWaitingFor(item, userId) ? (
        <DecisionFoot>
          <RequestsListItemButtons
            item={item}
            onApprovePress={onApprovePress}
            onRejectPress={onRejectPress}
          />
        </DecisionFoot>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { flexWrap: 'wrap', justifyContent: 'flex-end', minHeight: 24 },
  unseen: { opacity: 0 },
  // The date never shrinks, however long the badges are.
  date: { flexGrow: 1, flexShrink: 0 },
});
