/*
 * Shows the rows of each loan under one common heading. `getActiveLoanProperties` turns a loan
 * into rows, the renderer draws them, and `SeparatedEntries` puts a line between one loan and the
 * next.
 */
import type { ActiveLoan } from '@/data/requests/ActiveLoan';
import { useTranslation } from '@/i18n/useTranslation';
import { getActiveLoanProperties } from '../builders/getActiveLoanProperties';
import { RequestsV2DetailsPropertiesRenderer } from '../properties/RequestsV2DetailsPropertiesRenderer';
import { RequestsV2DetailsSection } from './RequestsV2DetailsSection';
import { SeparatedEntries } from './SeparatedEntries';

/** The employee's loans that aren't paid back yet. */
export function RequestsV2DetailsRecentLoans({ loans }: { loans: readonly ActiveLoan[] }) {
  const { t } = useTranslation();
  // Without this check the heading would stand above an empty list.
  if (loans.length === 0) return null;
  return (
    <RequestsV2DetailsSection title={t('recent_loans')}>
      <SeparatedEntries
        items={loans}
        getKey={({ id }, index) => String(id ?? index)}
        renderItem={(loan) => (
          <RequestsV2DetailsPropertiesRenderer items={getActiveLoanProperties(loan)} />
        )}
      />
    </RequestsV2DetailsSection>
  );
}
