/*
 * Draws one entry of the activity timeline: the person, a description, the time, and below them
 * the comment text if there is any. The status tells the two kinds of entry apart, since the value
 * "comment" suppresses the badge. The report comes from the context, because both the description
 * and the reminder button depend on its state as well as on the entry.
 */
import { StyleSheet, View } from 'react-native';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { isReminderAllowed } from '@/data/spend/spendRules';
import { Badge } from '@/design-system/Badge/Badge';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { WorkflowPerson } from '@/requests/workflow/WorkflowPerson';
import { formatInEnglish } from '@/utils/dateFormats';
import { type ActivityTimelineItem, getItemTime } from './buildActivityTimeline';
import { getApprovalStatus, isCurrentStep } from './getApprovalStatus';
import { useOpenReport } from './OpenReportContext';

/**
 * Badge colours by status. A status that isn't a key here, for example "pending", falls back to
 * "warning".
 */
const APPEARANCES = { approved: 'success', rejected: 'danger' } as const;

type Props = { item: ActivityTimelineItem; onRemind: () => void };

/** An approval step or a comment. */
export function ActivityItem({ item, onRemind }: Props) {
  const { t, tText } = useTranslation();
  const userId = useCurrentUser((user) => user?.id);
  const { report } = useOpenReport();
  const { status, approver_name: name, comment } = item;
  const time = getItemTime(item);
  // Both conditions are needed: the report must allow a reminder from this user, and the entry
  // must be the step that the report is at. Without the first check, the button would appear on
  // other entries too.
  const canRemind = isCurrentStep(item, report) && isReminderAllowed(report, userId);
  // An empty name becomes undefined for the avatar but stays empty as the title, because only null
  // or undefined turns into "-". The comment text isn't tied to the status, so an approval step
  // that carries a comment shows it below its badge.
  return (
    <View style={styles.item}>
      <WorkflowPerson
        avatarVariant="initials"
        avatarName={name || undefined}
        // An approval by a rule has an empty name, and is explained in the description.
        title={name ?? '-'}
        description={getApprovalStatus(item, report, userId, t)}
        time={time && formatInEnglish(time, 'h:mm A')}
      >
        {canRemind ? (
          <Button
            variant="secondary"
            iconLeading={IconEnum.BellRing}
            accessibilityLabel={t('spend.action.send_reminder')}
            onPress={onRemind}
          />
        ) : null}
        {status === 'comment' ? null : (
          <Badge
            appearance={
              status in APPEARANCES ? APPEARANCES[status as keyof typeof APPEARANCES] : 'warning'
            }
            text={tText(`status.${status}`)}
          />
        )}
      </WorkflowPerson>
      {comment ? (
        <View style={styles.place}>
          <View style={styles.comment}>
            <Typography variant="bodySmall">{comment}</Typography>
          </View>
        </View>
      ) : null}
    </View>
  );
}

/**
 * Start-based padding and corner radius follow the reading direction, so the comment moves to the
 * other side in right-to-left languages.
 */
const styles = StyleSheet.create({
  item: { gap: 4 },
  place: { alignItems: 'flex-start', paddingStart: 48 },
  comment: {
    // Lets a web address wrap that is longer than a line.
    maxWidth: '100%',
    padding: 12,
    borderRadius: 8,
    borderStartStartRadius: 4,
    backgroundColor: appColors.SELECTED_BG,
  },
});
