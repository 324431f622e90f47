/*
 * Shows the viewer's notifications and keeps their push settings. The list is split into recent
 * and old ones, and a request pages through one of the two. Reading and marking work on the same
 * isRead field, and the settings are read from and written to the person's pushPreferences.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { flag, texts } from '../service/fields.ts';
import { readId, readQuery } from '../service/input.ts';
import { done, ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { isOldNotification, notificationRecord, notificationsOf } from '../world/notifications.ts';
import { paginate } from '../world/paging.ts';
import { getPerson } from '../world/people.ts';

const PREFERENCES = ['requests_and_tasks', 'updates', 'announcements'] as const;

export const notificationRoutes = new Hono<ServiceEnv>()
  .get('/notifications', (c) => {
    const schema = z.object({
      category: texts,
      all: z.string(),
      old_notifications: flag.default(false),
      page: z.coerce.number().default(1),
      rpp: z.coerce.number(),
    });
    const { category, old_notifications: isOld, page, rpp } = readQuery(c, schema);
    const { world, viewer } = c.var;
    const all = notificationsOf(world, viewer, category);
    const old = all.filter((item) => isOldNotification(world, item));
    // Old and recent never overlap, and together they make up the whole list.
    const found = isOld ? old : all.filter((item) => !old.includes(item));
    const { items, pagination } = paginate(found, { page, rpp });
    // The hint about old ones appears only on the last page of recent ones. With 12 recent, 5 old
    // and 10 a page, page 1 says false and page 2 says true.
    return ok(c, {
      notifications: items.map((item) => notificationRecord(world, item)),
      pagination,
      has_old_notification: !isOld && pagination.next_page === null && old.length > 0,
      is_old_notifications: isOld,
    });
  })
  .get('/notifications/unread', (c) =>
    ok(c, {
      unread: notificationsOf(c.var.world, c.var.viewer).some(({ isRead }) => !isRead),
    }),
  )
  .put('/notifications/mark_as_read', (c) => {
    // Writes to the items themselves, so it relies on notificationsOf handing out the stored
    // objects and not copies.
    for (const item of notificationsOf(c.var.world, c.var.viewer)) item.isRead = true;
    return done(c);
  })
  .get('/employees/:id/configurations/web_push_notification', (c) => {
    const { pushPreferences } = getPerson(c.var.world, readId(c));
    // The client gets the settings as the texts "true" and "false", not as booleans.
    const options = Object.fromEntries(
      PREFERENCES.map((name) => [name, String(pushPreferences[name])]),
    );
    return ok(c, { employee_configuration: { options } });
  })
  .put('/employees/:id/configurations/web_push_notification', (c) => {
    const options = z
      .object({ requests_and_tasks: flag, updates: flag, announcements: flag })
      .partial();
    const schema = z.object({ employee_configuration: z.object({ options }) });
    const sent = readQuery(c, schema).employee_configuration.options;
    // Every setting is optional in the schema, and assigning touches only those that were sent, so
    // the others keep their value.
    Object.assign(getPerson(c.var.world, readId(c)).pushPreferences, sent);
    return done(c);
  });
