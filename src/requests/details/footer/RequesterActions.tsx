/*
 * Works out which buttons apply to the open request and draws them in one row. `getRequestUses`
 * decides on editing, `getLeaveResumptionActions` on extending and resuming, and
 * `useUnconfirmedLeave` looks for a leave that gets a button of its own. Except for sharing and
 * editing, the buttons lead through `openReturn` to the same submission screen.
 */
import { View } from 'react-native';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { LeaveEntry } from '@/data/leaves/LeaveSummary';
import {
  getLeaveResumptionActions,
  type LeaveResumptionAction,
} from '@/data/requests/rights/getLeaveResumptionActions';
import { getRequestUses } from '@/data/requests/rights/getRequestUses';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsShareButton } from '../actions/RequestsV2DetailsShareButton';
import { useEditRequest } from '../actions/useEditRequest';
import { useOpenRequest } from '../OpenRequestContext';
import { useFooterStyle } from './useFooterStyle';
import { useUnconfirmedLeave } from './useUnconfirmedLeave';

const { flex, row } = layoutSharedStyles;

/**
 * Buttons for a viewer who can't decide on the request: sharing it, editing it, and extending or
 * ending an approved leave.
 */
export function RequesterActions() {
  const { t } = useTranslation();
  const footer = useFooterStyle();
  const navigation = useAppNavigation();
  const { details, isAwaited } = useOpenRequest();
  const actions = getLeaveResumptionActions(details);
  const edit = useEditRequest();
  const { canShare, canEdit } = getRequestUses(details);
  const unconfirmed = useUnconfirmedLeave(details);
  // If another button may still appear, the share button stays small to leave room for it.
  const hasRoom = unconfirmed.isLoading || unconfirmed.leave !== undefined;
  // Only a lone share button gets its text and the full width. One possible edit, one action, or a
  // leave found or still being looked up is enough to keep it small.
  const isAlone = !canEdit && actions.length === 0 && !hasRoom;
  // During the lookup `isAlone` is false, so the footer stays even for a viewer who can't share.
  // This return has to come after the hooks, which React needs to run in the same order on each
  // render.
  if (isAlone && !canShare) return null;

  // `runningLeave` is passed only for the leave from `useUnconfirmedLeave`, which is opened as
  // 'resume'. The buttons from `actions` leave it undefined.
  const openReturn = (leaveRequest: LeaveResumptionAction, runningLeave?: LeaveEntry) =>
    navigation.navigate('RequestSubmissionScreen', {
      request_type: 'leave_resumption',
      leaveDetail: details,
      leaveRequest,
      runningLeave,
      user_id: details.employee?.id,
    });

  // `isAwaited` disables the buttons that change something, while the share button isn't given it.
  return (
    <View style={[footer, row]}>
      <RequestsV2DetailsShareButton withText={isAlone} style={isAlone && flex} />
      {canEdit ? (
        <Button
          variant="secondary"
          text={t('edit')}
          iconLeading={IconEnum.PenToSquare}
          disabled={isAwaited}
          style={flex}
          onPress={edit}
        />
      ) : null}
      {actions.map((action) => (
        <Button
          key={action}
          variant="secondary"
          text={t(action === 'extend' ? 'extendLeave' : 'resumeLeave')}
          disabled={isAwaited}
          style={flex}
          onPress={() => openReturn(action)}
        />
      ))}
      {unconfirmed.leave ? (
        <Button
          variant="secondary"
          text={t('label.back_from_leave')}
          disabled={isAwaited}
          style={flex}
          onPress={() => openReturn('resume', unconfirmed.leave)}
        />
      ) : null}
    </View>
  );
}
