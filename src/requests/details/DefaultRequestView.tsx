/*
 * Fills the common frame with the content of a kind, and is used unless the design in the context
 * replaces it. The summary lists the filing facts first, then the card facts and finally the
 * kind's own. The approval steps come after the kind's sections and are left out while those load.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { RequestCorrectionBanner } from '../workflow/RequestCorrectionBanner';
import { RequestWorkflowSection } from './blocks/RequestWorkflowSection';
import { findRequester, getRequestCardProperties } from './builders/getRequestCardProperties';
import { getRequestFilingProperties } from './builders/headerProperties';
import { useOpenRequest } from './OpenRequestContext';
import { RequestDetailsFrame } from './RequestDetailsFrame';
import type { RequestViewProps } from './RequestViewFrame';

/**
 * A `notice` of null still shows the correction banner, because `??` replaces null as well as
 * undefined.
 */
export function DefaultRequestView(props: RequestViewProps) {
  const { facts = [], children, notice, isAwaited } = props;
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  return (
    <RequestDetailsFrame
      notice={notice ?? <RequestCorrectionBanner request={details} />}
      summary={[
        ...getRequestFilingProperties(details, findRequester(details, props)),
        ...getRequestCardProperties(details, props, t),
        ...facts,
      ]}
    >
      {children}
      {isAwaited ? null : <RequestWorkflowSection />}
    </RequestDetailsFrame>
  );
}
