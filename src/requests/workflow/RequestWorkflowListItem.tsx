/*
 * Draws one entry of the workflow: the person with time and buttons, a badge at the end of the row
 * and the notes underneath. Helpers turn the entry into texts, badge and notes, whether it is an
 * object or not, while the component itself reads only the fields of an object. The buttons do no
 * work of their own: they pass the approver's name to the parent, which reports progress through
 * the loading flags.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { Badge } from '@/design-system/Badge/Badge';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useThemedBackgroundStyles } from '@/design-system/layout/useThemedBackgroundStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import {
  formatRequestWorkflowTime,
  getRequestWorkflowItemBadgeConfig,
  getRequestWorkflowItemContent,
  getRequestWorkflowItemNotes,
  type WorkflowItem,
} from './requestWorkflowHelpers';
import { WorkflowPerson } from './WorkflowPerson';

type Props = {
  approval: WorkflowItem;
  /**
   * Only read for an entry that isn't an object, as that has no time of its own.
   */
  requestData: Pick<RequestDetails, 'approved_at'>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Both are called with the name of the step's approver. */
  onPressBypassApprove?: (name: string) => void;
  onPressBypassNotify?: (name: string) => void;
  /**
   * Each flag shows progress on its own button and disables it, so a second press can't send the
   * same thing again. The other button stays usable.
   */
  isBypassApproveLoading?: boolean;
  isBypassNotifyLoading?: boolean;
};

/**
 * One step of a request's workflow, with the buttons to approve on the approver's behalf or to
 * remind them.
 */
export function RequestWorkflowListItem({
  approval,
  requestData,
  containerStyle,
  onPressBypassApprove,
  onPressBypassNotify,
  isBypassApproveLoading = false,
  isBypassNotifyLoading = false,
}: Props) {
  const { t } = useTranslation();
  const { themedStyles } = useThemedBackgroundStyles();
  // For an entry that isn't an object this is undefined, so the tests below show no buttons and no
  // automation icon.
  const step = typeof approval === 'object' ? approval : undefined;
  // Without an assignee or a name the callbacks receive an empty text, not undefined.
  const name = step?.assignee?.full_name_i18n ?? '';
  // May be absent or empty. The box is drawn only for at least one note, as its padding would show
  // even without content.
  const notes = getRequestWorkflowItemNotes(approval, t);
  // A step that nobody has acted on doesn't fall back to `approved_at`, since that time is for the
  // entry that isn't an object. The notes stand outside `WorkflowPerson` so that they get the full
  // width.
  return (
    <View testID="work-flow-step" style={[styles.step, containerStyle]}>
      <WorkflowPerson
        {...getRequestWorkflowItemContent(approval, t)}
        time={formatRequestWorkflowTime(step ? step.action_at : requestData.approved_at)}
        timeTestID="workflow-item-time"
        actions={
          step?.can_bypass || step?.can_notify ? (
            <>
              {step?.can_bypass ? (
                <Button
                  variant="secondary"
                  iconLeading={IconEnum.CircleCheck}
                  accessibilityLabel={t('action.approve')}
                  testID="bypass-approve-button"
                  loading={isBypassApproveLoading}
                  disabled={isBypassApproveLoading}
                  onPress={() => onPressBypassApprove?.(name)}
                />
              ) : null}
              {step?.can_notify ? (
                <Button
                  variant="secondary"
                  iconLeading={IconEnum.BellRing}
                  accessibilityLabel={t('label.notify')}
                  testID="bypass-approve-notify"
                  loading={isBypassNotifyLoading}
                  disabled={isBypassNotifyLoading}
                  onPress={() => onPressBypassNotify?.(name)}
                />
              ) : null}
            </>
          ) : null
        }
      >
        <Badge
          {...getRequestWorkflowItemBadgeConfig(approval, t)}
          iconLeading={step?.is_action_by_automation ? IconEnum.BoltLightning : undefined}
        />
      </WorkflowPerson>
      {notes?.length ? (
        <View style={[styles.notes, themedStyles.secondaryBG]}>
          {notes.map(({ text, date }, index) => (
            <View key={index} style={styles.note}>
              <Typography variant="bodySmall" style={styles.noteText}>
                {text}
              </Typography>
              {date ? (
                <Typography variant="bodySmall" appearance="tertiary" align="right">
                  {date}
                </Typography>
              ) : null}
            </View>
          ))}
        </View>
      ) : null}
    </View>
  );
}

/**
 * `flex: 1` lets a long note wrap beside its date instead of pushing it out of the row.
 */
const styles = StyleSheet.create({
  step: { gap: 8 },
  notes: { gap: 4, padding: 8, borderRadius: 8 },
  note: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  noteText: { flex: 1 },
});
