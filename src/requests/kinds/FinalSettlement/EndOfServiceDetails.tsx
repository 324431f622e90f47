/*
 * Shows the joining date, the last working day, the length of service and, if known, the reason
 * for leaving. The data comes from a query owned by the caller; `PayrunSection` takes it together
 * with the payrun lookup and hands the answer to the function that draws the rows.
 */
import type { EndOfService } from '@/data/finance/payrunQueries';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { type PayrunAnswer, PayrunSection } from '../../details/blocks/PayrunSection';
import { RequestsV2DetailsSection } from '../../details/blocks/RequestsV2DetailsSection';
import { RequestsV2DetailsPropertiesRenderer } from '../../details/properties/RequestsV2DetailsPropertiesRenderer';
import { withDashes } from '../../details/properties/withValues';

type Props = {
  /**
   * An empty string hides the reason together with its heading.
   */
  reason: string;
  query: PayrunAnswer<{ request_details?: EndOfService | null }>;
  /**
   * The data of the lookup is typed as unknown because it isn't read here; the lookup is only
   * passed on.
   */
  lookup: PayrunAnswer<unknown>;
};

/** How long somebody has worked for the company, and why they leave. */
export function EndOfServiceDetails({ reason, query, lookup }: Props) {
  const { t } = useTranslation();
  const title = t('label.end_of_service_details');
  return (
    <PayrunSection title={title} query={query} lookup={lookup}>
      {({ request_details }) => {
        // The answer may come without details. The empty object then leaves all three values
        // undefined, and the rows are still drawn through `withDashes`.
        const { joining_date, notice_end_date, total_service_experience } = request_details ?? {};
        // Missing parts count as zero: `{ years: 2 }` gives 2 years, 0 months and 0 days. If the
        // whole record is missing, the row below gets that missing value instead of a text made of
        // zeros.
        const { years = 0, months = 0, days = 0 } = total_service_experience ?? {};
        return (
          <RequestsV2DetailsSection title={title}>
            <RequestsV2DetailsPropertiesRenderer
              items={withDashes([
                { type: 'date', labelKey: 'label.joining_date', value: joining_date },
                { type: 'date', labelKey: 'label.last_working_day', value: notice_end_date },
                {
                  type: 'text',
                  labelKey: 'label.service_experience',
                  value:
                    total_service_experience &&
                    t('years_months_days', { years, months, days }).trim(),
                },
              ])}
            />
            {reason ? (
              <>
                <Typography appearance="tertiary">{t('label.end_of_service_reason')}</Typography>
                <Typography appearance="secondary">{reason}</Typography>
              </>
            ) : null}
          </RequestsV2DetailsSection>
        );
      }}
    </PayrunSection>
  );
}
