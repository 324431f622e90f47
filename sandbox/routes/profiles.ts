/*
 * Shows a person's profile, contracts, assets and probation, and takes in changes to the profile.
 * A PUT on the employee and a compensation change go straight to `changeProfile`. An info change
 * request instead keeps the wanted values next to the present ones and is filed through
 * `fileRequest`. The schemas let many field names through unchecked, so the handlers sort the
 * fields by where they sit in the body.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { paging } from '../service/fields.ts';
import { readBody, readId, readQuery } from '../service/input.ts';
import { done, ok, respond } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { assetHistoryOf, holdingRecord } from '../world/assets.ts';
import { fileIdentity, fileProof } from '../world/documents.ts';
import { paginate } from '../world/paging.ts';
import { getPerson, type Person } from '../world/people.ts';
import { type Changes, changeProfile } from '../world/profiles/changeProfile.ts';
import { contractsOf, probationOf } from '../world/profiles/contracts.ts';
import {
  documentsRecord,
  paymentRecord,
  personRecordInFull,
} from '../world/profiles/profileRecord.ts';
import { Refusal } from '../world/Refusal.ts';
import { amendRequest } from '../world/requests/amendRequest.ts';
import { fileRequest } from '../world/requests/fileRequest.ts';
import type { InfoChangeFacts } from '../world/requests/kinds/infoChange.ts';
import { findRequest } from '../world/requests/requestStore.ts';
import { holdsRight } from '../world/rights.ts';
import type { World } from '../world/World.ts';
import { words } from '../world/words.ts';
import { SENT } from './messages.ts';

/**
 * Only the values are checked, not the field names. Nested objects, lists and booleans are
 * rejected.
 */
const changes = z.record(z.string(), z.union([z.string(), z.number(), z.null()]));
const photo = { avatar: z.string().nullish(), avatar_file_name: z.string().optional() };

/**
 * Serves as the `catchall` below: it applies to the keys that a schema doesn't name itself.
 */
const value = z.union([z.string(), z.number(), z.null()]);
const scan = z.object({ data: z.string(), filename: z.string() });
const identityPaper = z.object({
  file: z.string(),
  file_file_name: z.string(),
  category: z.enum(['id_iqama', 'passport']),
  id: z.number().optional(),
  description: z.string().optional(),
});

/**
 * `looseObject` keeps unknown keys instead of stripping them, which is how the person's own fields
 * reach the handler. Their values aren't checked here, hence the cast to `Changes` there. The
 * nested objects default to empty ones, so a body without them can still be taken apart.
 */
const update = z.object({
  employee: z.looseObject({
    address_attributes: z.object({ proof_attachment: scan.optional() }).catchall(value).default({}),
    identification_info_attributes: z
      .object({ identification_info_attachments_attributes: z.array(identityPaper).optional() })
      .catchall(value)
      .default({}),
  }),
});
const infoChangeBody = z.object({
  info_change_request: z.object({ changeset: changes, ...photo }),
});
const compensation = z.object({
  compensation_changes: z.object({
    effective_date: z.iso.date(),
    reason: z.string(),
    compensation_changeset: z.object({ bank_detail: changes }),
  }),
});

const SEES_PAY = 'view_salary_and_financial_information';
const NOT_YOURS = words('You may not see this.', 'لا يمكنك الاطلاع على ذلك.');
const SAVED = words('The changes were saved.', 'تم حفظ التغييرات.');

/** The present values of what somebody wants to change. */
function oldValues(world: World, person: Person, changeset: Changes): Changes {
  const { payment_details } = paymentRecord(world, person);
  // Where names clash the later spread wins: payment details over the full record, and that over
  // the address. `bank_name` comes last, so it holds the translated name whatever the spreads
  // contained.
  const known = {
    ...documentsRecord(world, person).address,
    ...personRecordInFull(world, person),
    ...payment_details,
    bank_name: payment_details.bank_name_i18n,
  } as unknown as Changes;
  // A new `bank_id` also brings in the old bank's name: a changeset of `{ bank_id: 3 }` yields old
  // values for `bank_id` and `bank_name`. If the changeset names `bank_name` too, the duplicate
  // does no harm, as both entries carry the same value.
  const names = [...Object.keys(changeset), ...(changeset.bank_id ? ['bank_name'] : [])];
  // A field without a known value gets null rather than being left out, so each wanted change has
  // an old value beside it.
  return Object.fromEntries(names.map((name) => [name, known[name] ?? null]));
}

/** What the company keeps about its people, and the ways to change it. */
export const profileRoutes = new Hono<ServiceEnv>()
  .get('/employees/:id', (c) => {
    const { world, viewer } = c.var;
    const tab = z.enum(['personal_and_organization', 'salary_and_financial', 'document']);
    const { profile_tab } = readQuery(c, z.object({ profile_tab: tab }));
    const person = getPerson(world, readId(c));
    // Only the pay tab asks for a right. Lacking it gives a 403 with a translated message here,
    // whereas `readPerson` in pay.ts throws `Misuse` over the same right.
    if (profile_tab === 'salary_and_financial' && !holdsRight(world, viewer, person, SEES_PAY)) {
      throw new Refusal(403, { error: NOT_YOURS });
    }
    // The three functions take the same arguments, so the validated tab name is enough to choose
    // one. A value added to the enum above needs an entry here too.
    const tabs = {
      personal_and_organization: personRecordInFull,
      salary_and_financial: paymentRecord,
      document: documentsRecord,
    };
    return ok(c, { employee: tabs[profile_tab](world, person) });
  })
  .get('/employees/:id/employee_contracts', (c) => {
    const page = readQuery(c, paging);
    const contracts = contractsOf(c.var.world, getPerson(c.var.world, readId(c)));
    const { items, pagination } = paginate(contracts, page);
    return ok(c, { employee_contracts: items, pagination });
  })
  .get('/employees/:id/employee_assets', (c) => {
    const page = readQuery(c, paging);
    const assets = assetHistoryOf(c.var.world, getPerson(c.var.world, readId(c)));
    const { items, pagination } = paginate(assets, page);
    // Records are made after paging, so only the assets of the requested page are converted.
    return ok(c, { employee_assets: items.map(holdingRecord), pagination });
  })
  .get('/employees/:id/probation_period', (c) =>
    ok(c, { probation_period: probationOf(getPerson(c.var.world, readId(c))) }),
  )
  .put('/employees/:id', (c) => {
    const { world } = c.var;
    // Splits the body by destination; `own` is whatever remains. A body with `phone` at the top
    // and `city` inside `address_attributes` gives `own` the phone and, two steps on, `address`
    // the city.
    const { address_attributes, identification_info_attributes, ...own } = readBody(
      c,
      update,
    ).employee;
    const person = getPerson(world, readId(c));
    // The scan is taken out first, because `address` is later spread into the profile changes and
    // must hold plain values only.
    const { proof_attachment, ...address } = address_attributes;
    const { identification_info_attachments_attributes: papers = [], ...identity } =
      identification_info_attributes;
    if (proof_attachment) fileProof(world, person, proof_attachment);
    // Each paper is filed together with the same identity fields, since the body gives them once
    // for all papers.
    for (const { category, file, file_file_name: filename } of papers) {
      fileIdentity(world, person, { category, data: file, filename }, identity);
    }
    // With papers, the identity fields have already gone to `fileIdentity` and are left out here,
    // as spreading `false` adds nothing. Without papers they are changed like any other field.
    // Where names clash, address wins over own fields and identity over both.
    changeProfile(world, person, {
      ...(own as Changes),
      ...address,
      ...(papers.length === 0 && identity),
    });
    // The record is built after the change, so the client gets the new values back along with the
    // message.
    return respond(c, { employee: personRecordInFull(world, person), message: SAVED });
  })
  .post('/employees/:id/employee_information/compensation_changes', (c) => {
    // Only the bank details are used. The date and the reason must be present and well formed, but
    // they go no further.
    const { compensation_changeset } = readBody(c, compensation).compensation_changes;
    const person = getPerson(c.var.world, readId(c));
    changeProfile(c.var.world, person, compensation_changeset.bank_detail);
    return done(c, SAVED);
  })
  .post('/employees/:id/info_change_requests', (c) => {
    const { world, viewer } = c.var;
    const facts: InfoChangeFacts = readBody(c, infoChangeBody).info_change_request;
    const person = getPerson(world, readId(c));
    // The old values are taken at the time of filing, so the request holds them even if the
    // profile changes later.
    const old_changeset = oldValues(world, person, facts.changeset);
    // The photo sits beside the changeset, not in it, so `oldValues` doesn't cover it. The present
    // one is recorded only when a new one was sent.
    if (facts.avatar) old_changeset.avatar = person.avatar;
    fileRequest<InfoChangeFacts>(world, {
      type: 'InfoChangeRequest',
      person,
      createdBy: viewer,
      facts: { ...facts, old_changeset },
    });
    return done(c, SENT);
  })
  .put('/employees/:id/info_change_requests/:request', (c) => {
    const request = findRequest(c.var.world, readId(c, 'request'));
    // The body is read inside the callback, so only when `amendRequest` calls it. The new facts
    // are laid over the former ones: `changeset` is replaced as a whole, while `old_changeset`,
    // which the schema would strip from a body, stays as it was filed.
    amendRequest(c.var.viewer, request, () => ({
      facts: {
        ...(request.facts as InfoChangeFacts),
        ...readBody(c, infoChangeBody).info_change_request,
      },
      attachments: request.attachments,
    }));
    return done(c, SENT);
  });
