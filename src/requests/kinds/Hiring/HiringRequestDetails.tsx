import type { RequestDetails } from '@/data/requests/RequestDetails';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsReasonSection } from '../../details/blocks/RequestsV2DetailsReasonSection';
import { RequestsV2DetailsSection } from '../../details/blocks/RequestsV2DetailsSection';
import { getRequestReason } from '../../details/builders/getRequestReason';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { RequestsV2DetailsPropertiesRenderer } from '../../details/properties/RequestsV2DetailsPropertiesRenderer';
import { withDashes } from '../../details/properties/withValues';
import { RequestViewFrame } from '../../details/RequestViewFrame';

type HiringFacts = { month_and_year_i18n: string | null; description: string | null };

export default function HiringRequestDetails() {
  const { t } = useTranslation();
  const details: RequestDetails & Partial<HiringFacts> = useOpenRequest().details;
  const { title_en, title_ar, month_and_year_i18n, no_of_vacancies, description } = details;
  return (
    <RequestViewFrame
      page="HiringRequestDetails"
      typeLabels={[t('hiring')]}
      isRequesterNamed
      facts={withDashes([
        { type: 'text', labelKey: 'job_title_en', value: title_en },
        { type: 'text', labelKey: 'job_title_ar', value: title_ar },
      ])}
    >
      <RequestsV2DetailsReasonSection {...getRequestReason(details)} />
      <RequestsV2DetailsSection title={t('hiringDetails')}>
        <RequestsV2DetailsPropertiesRenderer
          items={withDashes([
            { type: 'text', labelKey: 'label.joining_date', value: month_and_year_i18n },
            { type: 'text', labelKey: 'no_vacancies', value: no_of_vacancies || undefined },
          ])}
        />
        {description ? (
          <>
            <Typography appearance="tertiary">{t('job_description_opt')}</Typography>
            <Typography appearance="secondary">{description}</Typography>
          </>
        ) : null}
      </RequestsV2DetailsSection>
    </RequestViewFrame>
  );
}
