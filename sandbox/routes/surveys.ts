/*
 * Hands out the questions of a survey and takes in the answers, both for the viewer.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { readBody, readId } from '../service/input.ts';
import { done, ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { answerSurvey, surveyRecord } from '../world/surveys.ts';

/**
 * Each answer names its own survey and question, so the address for posting needs no id. The
 * schema leaves value open, and answerSurvey receives it as sent.
 */
const answer = z.object({
  survey_question_id: z.number(),
  value: z.unknown(),
  survey_id: z.number(),
});

export const surveyRoutes = new Hono<ServiceEnv>()
  .get('/common/surveys/:id/survey_questions', (c) =>
    ok(c, surveyRecord(c.var.world, c.var.viewer, readId(c))),
  )
  .post('/common/survey_answers', (c) => {
    const { survey_answer } = readBody(c, z.object({ survey_answer: z.array(answer) }));
    answerSurvey(c.var.world, c.var.viewer, survey_answer);
    return done(c);
  });
