import { apiGet, apiPost } from '@/core/http/handleApi';
import { ALWAYS_STALE } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { sendUnlessDone } from '@/core/query/sendUnlessDone';
import { useQuery } from '@/core/query/useQuery';
import { useWrite, type WriteReactions } from '@/core/query/useWrite';
import type { SurveyDetails } from './Survey';
import { getAnswerItems, type SurveyAnswers } from './surveyAnswers';

async function fetchSurvey(id: string): Promise<SurveyDetails | null> {
  const { data } = await apiGet<{ data?: SurveyDetails }>(
    `/common/surveys/${encodeURIComponent(id)}/survey_questions`,
  );
  return data ?? null;
}

/**
 * A survey. Loaded again whenever it is opened, because it may have been closed, or answered on
 * another device.
 */
export const useSurvey = (id: string) =>
  useQuery({
    queryKey: QueryKeys.surveys.questions(id),
    queryFn: () => fetchSurvey(id),
    staleTime: ALWAYS_STALE,
    gcTime: 0,
  });

/**
 * Sends the answers of a survey. When no response arrives, the survey itself shows whether they
 * were saved.
 */
export function useSurveyAnswers(id: string, reactions?: WriteReactions) {
  const name = ['survey', id];
  return useWrite(
    {
      name,
      isRepeatable: true,
      send: (answers: SurveyAnswers) =>
        sendUnlessDone({
          name,
          send: () =>
            apiPost('/common/survey_answers', { survey_answer: getAnswerItems(id, answers) }),
          isDone: async () => (await fetchSurvey(id))?.is_submitted === true,
        }),
      changes: [QueryKeys.surveys.questions(id)],
    },
    reactions,
  );
}
