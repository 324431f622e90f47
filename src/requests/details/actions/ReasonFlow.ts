import type { RequestDetails } from '@/data/requests/RequestDetails';
import { getRequestUses } from '@/data/requests/rights/getRequestUses';
import type { Translate } from '@/i18n/i18n';

/**
 * The decision for which the screen asks a reason. Title, button and request all depend on this one
 * value, so that they can't contradict each other.
 */
export type ReasonFlow = 'rejection' | 'correction' | 'cancellation';

export const REASON_FLOW_TEXTS = {
  rejection: {
    title: (id: string, t: Translate) => t('reject_request_id', { id }),
    submitKey: 'label.reject_task',
    appearance: 'danger',
  },
  correction: {
    title: (id: string, t: Translate) => t('ask_for_id_correction', { id }),
    submitKey: 'ask_for_correction',
    appearance: 'default',
  },
  cancellation: {
    title: (id: string, t: Translate) => `${t('cancel_request')} ${id}`,
    submitKey: 'action.cancel_request',
    appearance: 'danger',
  },
} as const;

/** Returns why the decision can't be sent, regardless of the reason. */
export function findObstacle(flow: ReasonFlow, details: RequestDetails | undefined) {
  if (!details?.id) return 'label.request_not_loaded';
  if (flow === 'correction' && !getRequestUses(details).canReturnForCorrection) {
    return 'label.correction_no_longer_possible';
  }
  return flow === 'rejection' && !details.approval?.id ? 'be.employee.e_went_wrong' : undefined;
}
