/*
 * Takes somebody new through the joining form: the template says what to ask, each step can be
 * validated by itself, and the final submit hands over all the answers. Both posts go through
 * readSubmission, which ties the form to the viewer.
 */
import { type Context, Hono } from 'hono';
import { z } from 'zod';
import { readBody, readId, readQuery } from '../service/input.ts';
import { done, ok, respond, taken } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { findStepFault, submit } from '../world/onboarding/joining.ts';
import { templateOf } from '../world/onboarding/templates.ts';
import { Misuse, refuse } from '../world/Refusal.ts';

const version = z.object({
  version_id: z.coerce.number(),
  organization_entity_id: z.coerce.number().optional(),
});
const submission = z.object({
  id: z.number(),
  step_name: z.string(),
  onboarding_employee: z.record(z.string(), z.unknown()),
});

/** People may send only their own form. */
function readSubmission(c: Context<ServiceEnv>) {
  const { id, ...body } = readBody(c, submission);
  // The id in the body, the id in the path and the viewer's id must all be the same.
  if (id !== readId(c) || id !== c.var.viewer.id) throw new Misuse(`${id} is somebody else`);
  return { step: body.step_name, answers: body.onboarding_employee };
}

/** How somebody new tells the company about themselves. */
export const onboardingRoutes = new Hono<ServiceEnv>()
  .get('/hr/onboarding_employee_templates/default_template', (c) =>
    ok(c, { template: templateOf(c.var.world, readQuery(c, version).version_id) }),
  )
  .post('/hr/onboarding_employees/:id/validate_submit_form_steps', (c) => {
    const { step, answers } = readSubmission(c);
    const message = findStepFault(c.var.world, c.var.viewer, step, answers);
    // A faulty step is an expected outcome, so its message goes out as an ordinary answer with
    // success false; on submit a fault is refused instead.
    return message ? respond(c, { success: false, error: { message } }) : taken(c);
  })
  .post('/hr/onboarding_employees/:id/submit', (c) => {
    const fault = submit(c.var.world, c.var.viewer, readSubmission(c).answers);
    return fault ? refuse(fault) : done(c);
  });
