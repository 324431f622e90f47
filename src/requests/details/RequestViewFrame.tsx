import { useTranslation } from '@/i18n/useTranslation';
import { RequestCorrectionBanner } from '../workflow/RequestCorrectionBanner';
import { RequestWorkflowSection } from './blocks/RequestWorkflowSection';
import { getRequestCardProperties, type RequestCard } from './builders/getRequestCardProperties';
import { useOpenRequest } from './OpenRequestContext';
import type { RequestDetailsProperty } from './properties/RequestDetailsProperty';
import { RequestDetailsFrame, type RequestDetailsFrameProps } from './RequestDetailsFrame';

type Props = Omit<RequestDetailsFrameProps, 'summary'> &
  RequestCard & {
    /** The kind's own facts, below those that every request has. */
    facts?: readonly RequestDetailsProperty[];
  };

/** The details of a kind with the common head: its facts, its sections, and who decides about it. */
export function RequestViewFrame({ typeLabel, number, facts = [], children, ...frame }: Props) {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  const corrections =
    details.status === 'pending_for_correction' ? details.request_corrections : undefined;
  return (
    <RequestDetailsFrame
      notice={corrections ? <RequestCorrectionBanner requestData={corrections} /> : null}
      {...frame}
      summary={[...getRequestCardProperties(details, { typeLabel, number }, t), ...facts]}
    >
      {children}
      <RequestWorkflowSection />
    </RequestDetailsFrame>
  );
}
