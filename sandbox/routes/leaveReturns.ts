/*
 * Handles the end of a leave that moves: a resumption reports the day of return, a correction
 * changes that day, and an extension adds days. Resumptions and extensions first find the leave
 * they refer to and require it to be approved, then file a new request through fileOnBehalf. A
 * correction files nothing new and goes through amendRequest instead. The original leave's facts
 * are only read here.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { attachments, dayText } from '../service/fields.ts';
import { readBody, readId } from '../service/input.ts';
import { done } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { addDays } from '../world/days.ts';
import { takeAttachments } from '../world/files.ts';
import type { LeaveRequest } from '../world/leaves/balances.ts';
import { planLeave } from '../world/leaves/fileLeave.ts';
import { getPerson } from '../world/people.ts';
import { refuse } from '../world/Refusal.ts';
import { amendRequest } from '../world/requests/amendRequest.ts';
import { fileOnBehalf } from '../world/requests/fileOnBehalf.ts';
import type { ResumptionFacts } from '../world/requests/kinds/leaveResumption.ts';
import { findRequest } from '../world/requests/requestStore.ts';
import type { ServiceRequest } from '../world/requests/ServiceRequest.ts';
import { words } from '../world/words.ts';
import { SENT } from './messages.ts';

/**
 * May be missing or null, since a return needs no explanation.
 */
const reason = z.string().nullish();
const resumption = z.object({
  leave_resumption_request: z.object({
    is_early_return: z.boolean(),
    leave_request_id: z.coerce.number(),
    return_date: dayText,
    reason,
  }),
});
/**
 * A correction can change only the day and the reason; which leave it is about stays fixed.
 */
const correction = z.object({
  leave_resumption_request: z.object({ return_date: dayText, reason }),
});
const extension = z.object({
  leave_extension: z.object({
    extended_request_id: z.coerce.number(),
    leave_type_id: z.coerce.number(),
    return_date: dayText,
    attachments: attachments.optional(),
    reason,
  }),
});

/**
 * Callers cast what findRequest returns to LeaveRequest, and a cast checks nothing at run time.
 * Comparing the type here keeps the id of another kind of request from being treated as a leave.
 * refuse does not return, so the code after this call can rely on an approved leave.
 */
function requireApproved(leave: LeaveRequest) {
  if (leave.type !== 'LeaveRequest' || leave.status !== 'approved') {
    refuse(words('This leave is not approved.', 'هذه الإجازة غير موافق عليها.'));
  }
}

/** Coming back from a leave, earlier or later than planned. */
export const leaveReturnRoutes = new Hono<ServiceEnv>()
  .post('/employees/:id/leave_resumption_requests', (c) => {
    const { world, viewer } = c.var;
    const form = readBody(c, resumption).leave_resumption_request;
    const leave = findRequest(world, form.leave_request_id) as LeaveRequest;
    requireApproved(leave);
    // Days are texts with the year first, so comparing them as text puts them in order of time.
    // The first day itself is refused too: for a leave from 2024-05-10, a return on 2024-05-10
    // fails and one on 2024-05-11 passes.
    if (form.return_date <= leave.facts.from) {
      refuse(words('The return lies before the leave.', 'تاريخ العودة يسبق الإجازة.'));
    }
    const facts = {
      leaveId: leave.id,
      returnDate: form.return_date,
      isEarlyReturn: form.is_early_return,
    };
    const person = getPerson(world, readId(c));
    fileOnBehalf(world, viewer, person, 'LeaveResumptionRequest', () => ({
      facts,
      reason: form.reason,
    }));
    return done(c, SENT);
  })
  .put('/employees/:id/leave_resumption_requests/:requestId', (c) => {
    const form = readBody(c, correction).leave_resumption_request;
    const request = findRequest(
      c.var.world,
      readId(c, 'requestId'),
    ) as ServiceRequest<ResumptionFacts>;
    // The old facts are spread first, so leaveId and isEarlyReturn survive and only returnDate is
    // replaced. The form has no field for attachments, so those of the request are handed on.
    amendRequest(c.var.viewer, request, () => ({
      facts: { ...request.facts, returnDate: form.return_date },
      reason: form.reason,
      attachments: request.attachments,
    }));
    return done(c, SENT);
  })
  // The days that are added make a leave of their own, which may be of another type.
  .post('/employees/:id/leave_extensions', (c) => {
    const { world, viewer } = c.var;
    const form = readBody(c, extension).leave_extension;
    const leave = findRequest(world, form.extended_request_id) as LeaveRequest;
    requireApproved(leave);
    const person = getPerson(world, readId(c));
    // The new leave fills the gap between the old one and the return. If the old leave ends on
    // 2024-05-10 and the return is on 2024-05-15, it runs from 2024-05-11 to 2024-05-14, as the
    // day of return is not a day of leave. Planning and taking the attachments happen only when
    // fileOnBehalf calls this function.
    fileOnBehalf(world, viewer, person, 'LeaveRequest', () => ({
      facts: planLeave(world, person, {
        typeId: form.leave_type_id,
        from: addDays(leave.facts.to, 1),
        to: addDays(form.return_date, -1),
        half: null,
        usesToilFirst: false,
      }),
      reason: form.reason,
      attachments: takeAttachments(world, form.attachments),
    }));
    return done(c, SENT);
  });
