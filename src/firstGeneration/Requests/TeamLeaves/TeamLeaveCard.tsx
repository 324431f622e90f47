import { Pressable, StyleSheet, View } from 'react-native';
import { CustomButton } from '@/components/fields/CustomButton/CustomButton';
import { DecisionFoot } from '@/components/lists/Decisions/DecisionFoot';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { UserAvatar } from '@/design-system/images/UserAvatar';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { getLocalizedFullName } from '@/utils/personNames';
import { onApproveAction } from '../../data/requests/requestsListActions';
import { formatRange } from '../../data/requests/rowTexts';
import { useCanDecide } from '../../widgets/RequestRows/useCanDecide';
import { useRowDecision } from '../../widgets/RequestRows/useRowDecision';
import { RequestStatusFooter } from '../card/RequestStatusFooter';

type Props = {
  item: RequestApprovalItem;
  /** The leave has been approved. */
  isOnLeave: boolean;
  /** A rejection of this leave is being sent. */
  isReasonSent: boolean;
  onPress: () => void;
  onReject: () => void;
};

/** A leave of a team member, with buttons to approve or reject it. */
export function TeamLeaveCard({ item, isOnLeave, isReasonSent, onPress, onReject }: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const text = TextStyles(theme);
  const { approve, reject, isBusy, isApproving, isRejecting } = useRowDecision(item, {
    approveRequest: onApproveAction,
    askReason: onReject,
    isReasonSent,
  });
  const canDecide = useCanDecide(item);
  const { employee, request, assignee } = item;
  const days = `${request?.applied_days ?? ''} ${t('label.day')}`;
  const facts = [
    { icon: drawings.palm, value: item.request_type_i18n },
    {
      icon: drawings.calendar,
      value: `${formatRange(request?.from, request?.to, 'DD MMM')}  |  ${days}`,
    },
  ];
  const line = { borderColor: theme.BORDER };

  const getFoot = () => {
    if (isOnLeave) return <CustomButton text={t('label.view_details')} onPress={onPress} />;
    if (!canDecide) {
      return (
        <View style={[styles.status, line]}>
          <RequestStatusFooter
            statusType={request?.status}
            empName={getLocalizedFullName(assignee)}
          />
        </View>
      );
    }
    return (
      // A press at the place of the buttons must not open the card, also while they are busy.
      <Pressable accessible={false} tabIndex={-1} style={styles.buttons}>
        <CustomButton
          text={t('label.reject_task')}
          disabled={isBusy}
          isLoading={isRejecting}
          onPress={() => void reject()}
          style={[styles.button, styles.reject, { borderColor: theme.Error700 }]}
          textStyle={{ color: theme.Error700 }}
        />
        <CustomButton
          text={t('label.approve')}
          disabled={isBusy}
          isLoading={isApproving}
          onPress={() => void approve()}
          style={styles.button}
        />
      </Pressable>
    );
  };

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
      <View style={[styles.person, line]}>
        <UserAvatar url={employee?.avatar_thumb} style={styles.avatar} />
        <View style={styles.name}>
          <CustomText
            numberOfLines={1}
            text={getLocalizedFullName(employee)}
            style={text.textSemiBold14Gray700}
          />
          <CustomText text={`#${employee?.id ?? ''}`} style={text.textReg14Gray600} />
        </View>
      </View>
      {facts.map(({ icon, value }) => (
        <View key={icon} style={styles.fact}>
          <IconCreator Icon={icon} size={18} color={theme.GRAY500} />
          <CustomText text={value} style={[text.textReg14Gray600, styles.name]} />
        </View>
      ))}
      <DecisionFoot isLined={false}>{getFoot()}</DecisionFoot>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    borderRadius: 12,
    boxShadow: '0px 1px 3px rgba(16, 24, 40, 0.1)',
  },
  pressed: { opacity: 0.8 },
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingBottom: 12,
    borderBottomWidth: 1,
  },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  name: { flex: 1 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  status: { paddingTop: 12, borderTopWidth: 1 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
  reject: { borderWidth: 1, backgroundColor: 'transparent' },
});
