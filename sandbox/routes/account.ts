import { Hono } from 'hono';
import { z } from 'zod';
import { flag } from '../service/fields.ts';
import { readBody, readId, readQuery } from '../service/input.ts';
import { done, ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { setPassword } from '../world/passwords.ts';
import { getPerson } from '../world/people.ts';
import { sessionRecord } from '../world/personRecord.ts';
import { getPushTokens } from '../world/pushTokens.ts';
import { notFound, refuse } from '../world/Refusal.ts';
import { words } from '../world/words.ts';

const registration = z.object({
  registration_token: z.object({
    token: z.string(),
    platform: z.string(),
    service_name: z.enum(['firebase', 'push_kit']),
  }),
});

/** What signed-in people read and change of their own account. */
export const accountRoutes = new Hono<ServiceEnv>()
  .get('/sessions/employee', (c) => {
    const { world, viewer, company } = c.var;
    return ok(c, {
      employee: sessionRecord(world, viewer),
      chatbot_enabled: company.hasChatbot,
      hide_announcement: viewer.hidesAnnouncements,
    });
  })
  .post('/passwords/change', (c) => {
    const employee = z.object({
      current_password: z.string(),
      password: z.string(),
      password_confirmation: z.string(),
    });
    const { current_password, password, password_confirmation } = readBody(
      c,
      z.object({ employee }),
    ).employee;
    if (c.var.viewer.account.password !== current_password) {
      refuse(words('Your current password is not right.', 'كلمة المرور الحالية غير صحيحة.'));
    }
    setPassword(c.var.world, c.var.viewer, password, password_confirmation);
    return done(c, words('Your password was changed.', 'تم تغيير كلمة المرور.'));
  })
  .post('/employee_registration_tokens', (c) => {
    const { token, service_name } = readBody(c, registration).registration_token;
    getPushTokens(c.var.world).set(token, { personId: c.var.viewer.id, service: service_name });
    return done(c);
  })
  .delete('/employee_registration_tokens/:token', (c) => {
    readBody(c, z.object({ service_name: z.string() }));
    return getPushTokens(c.var.world).delete(c.req.param('token')) ? done(c) : notFound();
  })
  .get('/employees/:id/configurations/mobile_notification_settings', (c) => {
    const { wantsPushMessages } = getPerson(c.var.world, readId(c));
    return ok(c, {
      employee_configuration: wantsPushMessages === null ? null : { value: wantsPushMessages },
    });
  })
  .put('/employees/:id/configurations/mobile_notification_settings', (c) => {
    const schema = z.object({ employee_configuration: z.object({ value: flag }) });
    const { value } = readQuery(c, schema).employee_configuration;
    getPerson(c.var.world, readId(c)).wantsPushMessages = value;
    return done(c);
  })
  .put('/employees/:id/configurations/language_preference', (c) => {
    const schema = z.object({ employee_configuration: z.object({ value: z.enum(['en', 'ar']) }) });
    getPerson(c.var.world, readId(c)).language = readBody(c, schema).employee_configuration.value;
    return done(c);
  });
