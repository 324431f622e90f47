/*
 * Shows a filed request of a company's own kind. The open request comes from context, its stored
 * answers become the facts of the frame, and the reason section stands below them. No definitions
 * of fields are needed, since each answer carries its own name and type.
 */
import type { CustomRequestDetails as CustomDetails } from '@/data/requests/custom/CustomRequestType';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsReasonSection } from '../../details/blocks/RequestsV2DetailsReasonSection';
import { getRequestReason } from '../../details/builders/getRequestReason';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { RequestViewFrame } from '../../details/RequestViewFrame';
import { getCustomFieldProperties } from './getCustomFieldProperties';

/** A request of a kind that the company made itself. */
export default function CustomRequestDetails() {
  const { t } = useTranslation();
  const details: CustomDetails = useOpenRequest().details;
  const name = details.request_type_i18n ?? '';
  // The title comes after the spread, so it replaces one that getRequestReason may supply.
  return (
    <RequestViewFrame
      typeLabels={[name]}
      isCancellationUnmarked
      facts={getCustomFieldProperties(
        details.metadata?.fields_value ?? [],
        details.selected_employees ?? [],
      )}
    >
      <RequestsV2DetailsReasonSection {...getRequestReason(details)} title={t('attachment')} />
    </RequestViewFrame>
  );
}
