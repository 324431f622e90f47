import type { UseQueryResult } from '@tanstack/react-query';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import type { ExcuseRequestLimits } from '@/data/requests/excuse/useExcuseRequest';
import { SkeletonOf } from '@/design-system/Skeleton/SkeletonOf';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { FormSection } from '../../form/FormSection';
import { NoticeCard } from '../../form/NoticeCard';
import type { DayAnswer } from '../../form/useDayRecord';
import { ExcuseAllowanceView } from './ExcuseAllowanceView';
import type { ExcuseValues } from './ExcuseValues';
import { type ExcuseContext, getCaps } from './excuseRules';
import { getExcuseNotice, getWindowHint } from './getLimitTexts';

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
  const isAsked = !!excuse.date && !!excuse.type && !!excuse.reasonType;
  const isAwaited = isAsked && (day.isLoading || limits.isFetching);
  const content = getContent();
  return content ? <FormSection isAwaited={isAwaited}>{content}</FormSection> : null;

  function getContent() {
    if (isAwaited) {
      return (
        <SkeletonOf>
          <ExcuseAllowanceView limits={{}} hasDailyLimit={false} />
        </SkeletonOf>
      );
    }
    if (day.error) return <LoadFailure isSmall error={day.error} onRetry={day.retry} />;
    if (notice) return <NoticeCard {...notice} />;
    if (limits.error) {
      return <LoadFailure isSmall error={limits.error} onRetry={() => void limits.refetch()} />;
    }
    if (!limits.data) return null;
    const hint = getWindowHint(t, excuse, limits.data);
    return (
      <>
        <ExcuseAllowanceView
          limits={limits.data}
          hasDailyLimit={getCaps(excuse, limits.data).daily !== undefined}
        />
        {hint ? (
          <Typography variant="bodySmall" appearance="tertiary">
            {hint}
          </Typography>
        ) : null}
      </>
    );
  }
}
