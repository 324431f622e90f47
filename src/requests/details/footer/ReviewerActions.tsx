/*
 * Draws the approve button, below it the pair for correction and rejection, and the sheet for sick
 * leaves. `useRequestDecisions` supplies the handlers and the progress flags. Approving calls
 * `onApprove` directly, whereas the other two go through `ask` to the reason screen. The result of
 * a decision is handed to the approve button's surroundings through `DecisionContext`.
 */
import { View } from 'react-native';
import { ButtonPair, pairedButton } from '@/components/frames/KeyboardFooter/ButtonPair';
import { DecisionContext } from '@/components/lists/Decisions/DecidedCell';
import { DecisionFoot } from '@/components/lists/Decisions/DecisionFoot';
import { nameDetails } from '@/data/requests/decidedNames';
import { useDecision } from '@/data/requests/decisions';
import { getRequestUses } from '@/data/requests/rights/getRequestUses';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { SickLeaveApprovalSheet } from '../../seha/SickLeaveApprovalSheet';
import type { ReasonFlow } from '../actions/ReasonFlow';
import { useOpenReasonScreen } from '../actions/useOpenReasonScreen';
import { useRequestDecisions } from '../actions/useRequestDecisions';
import { useOpenRequest } from '../OpenRequestContext';
import { useFooterStyle } from './useFooterStyle';

/** Buttons for a viewer who has to decide on the request. */
export function ReviewerActions() {
  const { t } = useTranslation();
  const footer = useFooterStyle();
  const openReasonScreen = useOpenReasonScreen();
  const { details } = useOpenRequest();
  // The result of the decision is shown here until the request has been reloaded, which may fail.
  const decision = useDecision(nameDetails(details), 'details');
  // What remains in `decisions` serves the two reason flows and the sheet.
  const { onApprove, isApproving, loading, cannotApprove, ...decisions } = useRequestDecisions();
  // The screen opens in the callback, so `afterReasonCheck` settles when that happens. `void`
  // discards its result, as the buttons don't wait for it.
  const ask = (flow: ReasonFlow) =>
    void decisions.afterReasonCheck(flow, () => openReasonScreen(flow));
  // `checkedFlow` names the flow being checked, so only the button that was pressed shows
  // progress: 'rejection' affects the reject button and not the other. `cannotApprove` blocks
  // approving, `loading` blocks the pair. If the request can't be returned for correction,
  // rejecting is the only button in the pair.
  return (
    <View style={footer}>
      <DecisionContext value={decision}>
        <DecisionFoot isLined={false}>
          <Button
            text={t('action.approve')}
            iconLeading={IconEnum.Check}
            loading={isApproving}
            disabled={cannotApprove}
            onPress={onApprove}
          />
        </DecisionFoot>
      </DecisionContext>
      <ButtonPair>
        {getRequestUses(details).canReturnForCorrection ? (
          <Button
            variant="secondary"
            text={t('ask_for_correction')}
            loading={decisions.checkedFlow === 'correction'}
            disabled={loading}
            style={pairedButton}
            onPress={() => ask('correction')}
          />
        ) : null}
        <Button
          variant="secondary"
          appearance="danger"
          text={t('label.reject_task')}
          iconLeading={IconEnum.Xmark}
          loading={decisions.checkedFlow === 'rejection'}
          disabled={loading}
          style={pairedButton}
          onPress={() => ask('rejection')}
        />
      </ButtonPair>
      <SickLeaveApprovalSheet {...decisions.sickLeaveSheet} />
    </View>
  );
}
