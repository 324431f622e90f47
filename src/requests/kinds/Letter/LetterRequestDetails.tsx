/*
 * Shows a letter request: its type, its recipients in English and Arabic, the reason and, once it
 * is approved, the buttons for the letter itself. It takes no props but reads the open request
 * from the context, as `LetterDocument` does through its hook.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsReasonSection } from '../../details/blocks/RequestsV2DetailsReasonSection';
import { getRequestReason } from '../../details/builders/getRequestReason';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { withDashes } from '../../details/properties/withValues';
import { RequestViewFrame } from '../../details/RequestViewFrame';
import { LetterDocument } from './LetterDocument';

export default function LetterRequestDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  const { letter_type, directed_to_en, directed_to_ar, status } = details;
  // The attachment row exists only for the exact status 'approved', so before that
  // `LetterDocument` isn't rendered and its hook doesn't run.
  return (
    <RequestViewFrame
      typeLabels={[t('letter')]}
      facts={[
        ...withDashes([
          { type: 'text', labelKey: 'letterType', value: letter_type?.name },
          { type: 'text', labelKey: 'subjected_to_en', value: directed_to_en },
          { type: 'text', labelKey: 'subjected_to_ar', value: directed_to_ar },
        ]),
        ...(status === 'approved'
          ? [{ type: 'element', labelKey: 'attachment', element: <LetterDocument /> } as const]
          : []),
      ]}
    >
      <RequestsV2DetailsReasonSection {...getRequestReason(details)} />
    </RequestViewFrame>
  );
}
