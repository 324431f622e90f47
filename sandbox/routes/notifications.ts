import { Hono } from 'hono';
import { z } from 'zod';
import { texts } from '../service/fields.ts';
import { readId, readQuery } from '../service/input.ts';
import { ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { notificationRecord, notificationsOf } from '../world/notifications.ts';
import { paginate } from '../world/paging.ts';
import { getPerson } from '../world/people.ts';

const PREFERENCES = ['requests_and_tasks', 'updates', 'announcements'] as const;
const yesOrNo = z.enum(['true', 'false']);

export const notificationRoutes = new Hono<ServiceEnv>()
  .get('/notifications', (c) => {
    const schema = z.object({
      category: texts,
      all: z.string(),
      page: z.coerce.number(),
      rpp: z.coerce.number(),
    });
    const { category, page, rpp } = readQuery(c, schema);
    const found = notificationsOf(c.var.world, c.var.viewer, category);
    const { items, pagination } = paginate(found, { page, rpp });
    return ok(c, {
      notifications: items.map((item) => notificationRecord(c.var.world, item)),
      pagination,
      has_old_notification: false,
      is_old_notifications: false,
    });
  })
  .get('/notifications/unread', (c) =>
    ok(c, {
      unread: notificationsOf(c.var.world, c.var.viewer).some(({ isRead }) => !isRead),
    }),
  )
  .put('/notifications/mark_as_read', (c) => {
    for (const item of notificationsOf(c.var.world, c.var.viewer)) item.isRead = true;
    return ok(c);
  })
  .get('/employees/:id/configurations/web_push_notification', (c) => {
    const { pushPreferences } = getPerson(c.var.world, readId(c));
    const options = Object.fromEntries(
      PREFERENCES.map((name) => [name, String(pushPreferences[name])]),
    );
    return ok(c, { employee_configuration: { options } });
  })
  .put('/employees/:id/configurations/web_push_notification', (c) => {
    const options = z.object({
      requests_and_tasks: yesOrNo.optional(),
      updates: yesOrNo.optional(),
      announcements: yesOrNo.optional(),
    });
    const schema = z.object({ employee_configuration: z.object({ options }) });
    const sent = readQuery(c, schema).employee_configuration.options;
    const { pushPreferences } = getPerson(c.var.world, readId(c));
    for (const name of PREFERENCES) {
      if (sent[name] !== undefined) pushPreferences[name] = sent[name] === 'true';
    }
    return ok(c);
  });
