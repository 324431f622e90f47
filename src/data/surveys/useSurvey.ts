import { apiGet, apiPost } from '@/core/http/handleApi';
import { ALWAYS_STALE } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';
import { useWrite, type WriteReactions } from '@/core/query/useWrite';
import type { SurveyDetails } from './Survey';
import { getAnswerItems, type SurveyAnswers } from './surveyAnswers';

/** A survey as it is now: it may have been answered elsewhere, or closed, since it was last seen. */
export const useSurvey = (id: string) =>
  useQuery({
    queryKey: QueryKeys.surveys.questions(id),
    queryFn: async () => {
      const { data } = await apiGet<{ data?: SurveyDetails }>(
        `/common/surveys/${encodeURIComponent(id)}/survey_questions`,
      );
      return data ?? null;
    },
    staleTime: ALWAYS_STALE,
    gcTime: 0,
  });

export const useSurveyAnswers = (id: string, reactions?: WriteReactions) =>
  useWrite(
    {
      name: ['survey', id],
      send: (answers: SurveyAnswers) =>
        apiPost('/common/survey_answers', { survey_answer: getAnswerItems(id, answers) }),
      changes: [QueryKeys.surveys.questions(id)],
    },
    reactions,
  );
