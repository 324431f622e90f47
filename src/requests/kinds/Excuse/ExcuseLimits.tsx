import type { UseQueryResult } from '@tanstack/react-query';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import type { ExcuseRequestLimits } from '@/data/requests/excuse/useExcuseRequest';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { useTranslation } from '@/i18n/useTranslation';
import { FormSection } from '../../form/FormSection';
import { NoticeCard } from '../../form/NoticeCard';
import type { DayAnswer } from '../../form/useDayRecord';
import { ExcuseAllowanceView } from './ExcuseAllowanceView';
import type { ExcuseValues } from './ExcuseValues';
import { type ExcuseContext, getCaps } from './excuseRules';
import { getExcuseNotice } from './getLimitTexts';

type Props = {
  day: DayAnswer;
  limits: UseQueryResult<ExcuseRequestLimits | null>;
  excuse: ExcuseValues;
  context: ExcuseContext;
};

/** What the company's rules leave of excuses, or why they leave none. */
export function ExcuseLimits({ excuse, context, day, limits }: Props) {
  const { t } = useTranslation();
  const notice = getExcuseNotice(t, excuse, context);
  const content = getContent();
  return content ? <FormSection>{content}</FormSection> : null;

  function getContent() {
    if (day.isLoading || limits.isFetching) {
      return <Skeleton borderRadius="l" style={{ height: 152 }} />;
    }
    if (day.error) return <LoadFailure isSmall error={day.error} onRetry={day.retry} />;
    if (notice) return <NoticeCard {...notice} />;
    if (limits.error) {
      return <LoadFailure isSmall error={limits.error} onRetry={() => void limits.refetch()} />;
    }
    return limits.data ? (
      <ExcuseAllowanceView
        limits={limits.data}
        hasDailyLimit={getCaps(excuse, limits.data).daily !== undefined}
      />
    ) : null;
  }
}
