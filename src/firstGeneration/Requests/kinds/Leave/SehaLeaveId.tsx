/*
 * Reads the medical report's number from the open request and shows it beside a section title. The
 * request's details are first turned into a verification record, and both the leave type's name
 * and the number are taken from that record. The section has no body, because the number sits in
 * the title's accessory.
 */
import { getLeaveTypeName } from '@/data/requests/seha/getLeaveTypeName';
import type { SehaLeaveRequest } from '@/data/requests/seha/SehaLeaveRequest';
import {
  buildSehaVerificationRequestForLegacyLeaveDetails,
  resolveSehaLeaveId,
} from '@/data/requests/seha/sehaRequestParsers';
import { useShowSehaIdField } from '@/data/requests/seha/useShowSehaIdField';
import { useTranslation } from '@/i18n/useTranslation';
import { useOpenRequest } from '@/requests/details/OpenRequestContext';
import { RequestsV2DetailsCopyableText } from '@/requests/details/properties/RequestsV2DetailsCopyableText';
import { DetailsSection } from '../../details/DetailsSection';

/** The number of the medical report for a sick leave. */
export function SehaLeaveId() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  const leave = buildSehaVerificationRequestForLegacyLeaveDetails(
    details as SehaLeaveRequest,
    details.id,
  );
  const isAsked = useShowSehaIdField(getLeaveTypeName(leave));
  const id = leave && resolveSehaLeaveId(leave);
  // The hooks above run before this exit, so their order is the same on each render.
  if (!isAsked || !id) return null;
  return (
    <DetailsSection
      title={t('label.seha_id')}
      titleAccessory={<RequestsV2DetailsCopyableText value={id} />}
    >
      {null}
    </DetailsSection>
  );
}
