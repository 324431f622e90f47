/*
 * Shows what a hiring request asks for in one titled section: a property list with the joining
 * date and the number of vacancies, then the job description under a label of its own. It works
 * from its prop alone, so the caller has to bring the request's fields into this shape.
 */
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsSection } from '../../details/blocks/RequestsV2DetailsSection';
import { RequestsV2DetailsPropertiesRenderer } from '../../details/properties/RequestsV2DetailsPropertiesRenderer';
import { withDashes } from '../../details/properties/withValues';

/**
 * The values may be missing, and a vacancy count of 0 counts as missing too, because `0 ||
 * undefined` gives undefined. An empty description hides its label as well.
 */
type HiringDetails = {
  joiningDate: string | null | undefined;
  no_of_vacancies: number | null | undefined;
  description: string | null | undefined;
};

/** Joining date, number of vacancies and job description. */
export function HiringDetailsView({ hiringDetails }: { hiringDetails: HiringDetails }) {
  const { t } = useTranslation();
  const { joiningDate, no_of_vacancies, description } = hiringDetails;
  return (
    <RequestsV2DetailsSection title={t('hiringDetails')}>
      <RequestsV2DetailsPropertiesRenderer
        items={withDashes([
          { type: 'text', labelKey: 'label.joining_date', value: joiningDate },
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
  );
}
