import { type Context, Hono } from 'hono';
import { z } from 'zod';
import { readBody, readId } from '../service/input.ts';
import { ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { requireSession } from '../service/session.ts';
import { notFound } from '../world/Refusal.ts';
import { approve, reject } from '../world/requests/decisions.ts';
import { currentStep, listRequests } from '../world/requests/requestStore.ts';

/** The approval that waits for a decision on an expense report. */
function approvalOf(c: Context<ServiceEnv>): number {
  const reportId = readId(c);
  const request = listRequests(c.var.world).find(
    ({ type, facts }) =>
      type === 'ExpenseReportRequest' &&
      (facts as { association_id: number | null }).association_id === reportId,
  );
  return currentStep(request ?? notFound()).id;
}

/** The spend service, which has a base address of its own. */
export const spendingRoutes = new Hono<ServiceEnv>()
  .use(requireSession)
  .post('/spend_management/v1/expense_reports/:id/approve', (c) => {
    approve(c.var.world, c.var.viewer, approvalOf(c));
    return ok(c);
  })
  .post('/spend_management/v1/expense_reports/:id/reject', (c) => {
    const { comments } = readBody(c, z.object({ comments: z.string() }));
    reject(c.var.world, c.var.viewer, approvalOf(c), comments);
    return ok(c);
  });
