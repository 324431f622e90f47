/*
 * Shows one thing at a time about the chosen day: a placeholder, a failure, a notice, or the
 * remaining allowance. It gets both answers from its parent and asks for nothing itself, apart
 * from retries. The checks run from the day to the limits, so a problem with the day is shown
 * before one with the limits.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import type { MissingPunchRequestLimits } from '@/data/requests/correction/useCorrectionReq';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { useTranslation } from '@/i18n/useTranslation';
import { AllowanceCard } from '../../form/AllowanceCard';
import { FormSection } from '../../form/FormSection';
import { NoticeCard } from '../../form/NoticeCard';
import type { DayAnswer } from '../../form/useDayRecord';
import { getCorrectionNotice, getDeadline } from './getCorrectionNotice';

type Props = {
  date: string;
  day: DayAnswer;
  limits: UseQueryResult<MissingPunchRequestLimits | null>;
};

/** How many corrections the company's limits still allow, or why they allow none. */
export function CorrectionLimits({ date, day, limits }: Props) {
  const { t } = useTranslation();
  // The order matters: a missing record means that the day has no shift data only once loading has
  // ended without an error.
  function getContent() {
    if (day.isLoading || limits.isLoading) {
      return <Skeleton borderRadius="l" style={{ height: 152 }} />;
    }
    if (day.error) return <LoadFailure isSmall error={day.error} onRetry={day.retry} />;
    // Before a date is chosen there is no record either, but that deserves no warning.
    if (date && !day.record) {
      return <NoticeCard kind="warning" description={t('no_shift_data_available_for_this_date')} />;
    }
    // True only if the first load failed. If a later refetch fails, the limits already loaded stay
    // on screen.
    if (limits.isLoadingError) {
      return <LoadFailure isSmall error={limits.error} onRetry={() => void limits.refetch()} />;
    }
    // A notice replaces the allowance. The parent makes the same call to decide whether the form
    // is open, so the two agree.
    const notice = getCorrectionNotice(t, limits.data);
    if (notice) return <NoticeCard {...notice} />;
    return limits.data ? <CorrectionAllowanceView date={date} limits={limits.data} /> : null;
  }

  // Computed first so that null leaves out the whole section instead of drawing an empty one.
  const content = getContent();
  return content ? <FormSection>{content}</FormSection> : null;
}

type AllowanceProps = { date: string; limits: MissingPunchRequestLimits };

function CorrectionAllowanceView({ date, limits }: AllowanceProps) {
  const { t } = useTranslation();
  const deadline = getDeadline(t, date, limits);
  // Undefined if the number of requests isn't limited, which is shown as "-". `??` keeps a count
  // of 0, so a used-up allowance reads "0".
  const left = limits.request_count_limit_enabled ? limits.remaining_requests_count : undefined;
  return (
    <>
      <AllowanceCard
        title={t('requests.my_requests.submit_excuse_request.monthly_allowance')}
        date={date}
        figures={[
          {
            value: String(left ?? '-'),
            caption: t(
              'requests.my_requests.submit_excuse_request.monthly_allowance.requests_left',
            ),
          },
        ]}
      />
      {deadline ? <NoticeCard {...deadline} /> : null}
    </>
  );
}
