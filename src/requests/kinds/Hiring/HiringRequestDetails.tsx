/*
 * Shows an opened hiring request: both job titles as facts of the common frame, then the reason,
 * then the hiring section. The request comes from `useOpenRequest`, and `getRequestSource` turns
 * its details into the fields that are read here.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsReasonSection } from '../../details/blocks/RequestsV2DetailsReasonSection';
import { getRequestReason } from '../../details/builders/getRequestReason';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { withDashes } from '../../details/properties/withValues';
import { RequestViewFrame } from '../../details/RequestViewFrame';
import { HiringDetailsView } from './HiringDetailsView';

/**
 * Only these two fields are named here; the titles and the vacancy count are read from the same
 * result through the type of `getRequestSource`.
 */
type HiringFacts = { month_and_year_i18n: string | null; description: string | null };

export default function HiringRequestDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  // `month_and_year_i18n` is handed on as the joining date, so the view prints this text and
  // formats no date itself.
  const { title_en, title_ar, month_and_year_i18n, no_of_vacancies, description } =
    getRequestSource<HiringFacts>(details);
  return (
    <RequestViewFrame
      typeLabels={[t('hiring')]}
      isRequesterNamed
      facts={withDashes([
        { type: 'text', labelKey: 'job_title_en', value: title_en },
        { type: 'text', labelKey: 'job_title_ar', value: title_ar },
      ])}
    >
      <RequestsV2DetailsReasonSection {...getRequestReason(details)} />
      <HiringDetailsView
        hiringDetails={{ joiningDate: month_and_year_i18n, no_of_vacancies, description }}
      />
    </RequestViewFrame>
  );
}
