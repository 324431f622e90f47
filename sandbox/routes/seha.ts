/*
 * Two routes about the health service's report on a sick leave: one passes the report's id on to
 * submitSehaId, the other tells by which identity document the person on leave is known. Both find
 * the leave through the requestId in the address.
 */
import { type Context, Hono } from 'hono';
import { z } from 'zod';
import { readBody, readId } from '../service/input.ts';
import { done, ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import type { LeaveRequest } from '../world/leaves/balances.ts';
import { submitSehaId } from '../world/leaves/seha.ts';
import { getPerson } from '../world/people.ts';
import { findRequest } from '../world/requests/requestStore.ts';
import { words } from '../world/words.ts';

const report = z.object({ leave_request: z.object({ seha_id: z.string().min(1) }) });

/**
 * Callers rely on the address naming a leave, since the cast to LeaveRequest has no effect at run
 * time.
 */
const leaveOf = (c: Context<ServiceEnv>) =>
  findRequest(c.var.world, readId(c, 'requestId')) as LeaveRequest;

/** The check of sick leaves against the health service. */
export const sehaRoutes = new Hono<ServiceEnv>()
  .put('/employees/:id/leave_requests/:requestId/update_seha_id', (c) => {
    submitSehaId(c.var.world, leaveOf(c), readBody(c, report).leave_request.seha_id);
    return done(c, words('We are checking the report.', 'جارٍ التحقق من التقرير.'));
  })
  .get('/employees/:id/leave_requests/:requestId/seha_beneficiary_identification', (c) => {
    const { identityNumber, nationality } = getPerson(c.var.world, leaveOf(c).personId);
    // The comparison is exact: 'Saudi' gives national_id and true, while another value, such as
    // 'Indian', gives iqama and false.
    const isSaudi = nationality === 'Saudi';
    return ok(c, {
      document_number: identityNumber,
      document_type: isSaudi ? 'national_id' : 'iqama',
      is_saudi_national: isSaudi,
    });
  });
