/*
 * Shows the remaining allowance for the chosen day and reason, or a placeholder, an error or a
 * notice in its place. `getContent` checks these states in a fixed order and the first match is
 * drawn; with no match the whole section disappears. The last limits received are kept in state,
 * so that the next placeholder has the shape of the real content.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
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

/** For the first placeholder: nearly every company has a deadline for excuses. */
const SAMPLE: ExcuseRequestLimits = {
  submission_window_limit_enabled: true,
  submission_window_days_limit: 7,
  remaining_window_days_limit: 7,
};

/** How many excuses the company's limits still allow, or why they allow none. */
export function ExcuseLimits({ excuse, context, day, limits }: Props) {
  const { t } = useTranslation();
  const notice = getExcuseNotice(t, excuse, context);
  // Another day or reason usually has the same kinds of limits, so its placeholder is drawn from
  // these.
  const [known, setKnown] = useState(SAMPLE);
  // Setting state while rendering makes React render again at once with the new value. The
  // comparison with `known` ends this after one extra pass; without it the component would loop.
  if (limits.data && limits.data !== known) setKnown(limits.data);
  const isAsked = !!excuse.date && !!excuse.type && !!excuse.reasonType;
  // `isFetching` is also true while existing limits are refreshed. The section then counts as
  // awaited but keeps its figures, since the placeholder below asks for `isLoading`.
  const isAwaited = isAsked && (day.isLoading || limits.isFetching);
  function getContent() {
    if (isAsked && (day.isLoading || limits.isLoading)) {
      return (
        <SkeletonOf>
          <Allowance excuse={excuse} limits={known} />
        </SkeletonOf>
      );
    }
    // A failed day comes before the notice and the limits, so its retry is what the employee sees
    // first.
    if (day.error) return <LoadFailure isSmall error={day.error} onRetry={day.retry} />;
    if (notice) return <NoticeCard {...notice} />;
    // True only when the first load failed. If a later refresh fails, the limits already held are
    // still drawn.
    if (limits.isLoadingError) {
      return <LoadFailure isSmall error={limits.error} onRetry={() => void limits.refetch()} />;
    }
    return limits.data ? <Allowance excuse={excuse} limits={limits.data} /> : null;
  }

  const content = getContent();
  return content ? <FormSection isAwaited={isAwaited}>{content}</FormSection> : null;
}

/**
 * Used for both the real limits and the placeholder, which keeps the two alike in layout.
 */
function Allowance({ excuse, limits }: { excuse: ExcuseValues; limits: ExcuseRequestLimits }) {
  const { t } = useTranslation();
  // May be empty, in which case no text is drawn and the gap between the two parts doesn't show.
  const hint = getWindowHint(t, excuse, limits);
  return (
    <View style={styles.allowance}>
      <ExcuseAllowanceView
        date={excuse.date}
        limits={limits}
        hasDailyLimit={getCaps(excuse, limits).daily !== undefined}
      />
      {hint ? (
        <Typography variant="bodySmall" appearance="tertiary">
          {hint}
        </Typography>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ allowance: { gap: 12 } });
