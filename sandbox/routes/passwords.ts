/*
 * Changes passwords in three ways: with the old password, with a code sent to the person, or with
 * the token of a mailed link. Routes that start from a login look it up within the named company
 * and take the first match. The new password and its confirmation travel together to the world's
 * functions.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { readBody, readQuery } from '../service/input.ts';
import { done, taken } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { namedCompany } from '../service/session.ts';
import { sendCode, takeCode } from '../world/outbox.ts';
import { checkNewPassword, mailResetLink, resetPassword, setPassword } from '../world/passwords.ts';
import { findByLogin, type Person } from '../world/people.ts';
import { refuse } from '../world/Refusal.ts';
import { words } from '../world/words.ts';

const newPassword = { password: z.string(), password_confirmation: z.string() };
const reset = z.object({
  email: z.string().optional(),
  phone_number: z.string().optional(),
  otp_code: z.string().optional(),
  password: z.string().optional(),
  password_confirmation: z.string().optional(),
});

const CHANGED = words('Your password was changed.', 'تم تغيير كلمة المرور.');
const WRONG = words('Your current password is not right.', 'كلمة المرور الحالية غير صحيحة.');

/**
 * A lookup may find nobody. refuse does not return, so callers always get a person.
 */
function requirePerson(person: Person | undefined): Person {
  return person ?? refuse(words('We could not find an account.', 'لم نتمكن من العثور على حساب.'));
}

export const passwordRoutes = new Hono<ServiceEnv>()
  .post('/passwords', (c) => {
    const { email } = readQuery(c, z.object({ email: z.string() }));
    mailResetLink(c.var.world, requirePerson(findByLogin(c.var.world, email, namedCompany(c))[0]));
    return done(
      c,
      words(
        'We sent you an e-mail with a link.',
        'أرسلنا إليك رسالة بريد إلكتروني تحتوي على رابط.',
      ),
    );
  })
  .post('/passwords/change_password', (c) => {
    const schema = z.object({ login: z.string(), old_password: z.string(), ...newPassword });
    const { login, old_password, password, password_confirmation } = readQuery(c, schema);
    const person = requirePerson(findByLogin(c.var.world, login, namedCompany(c))[0]);
    // Has to come before setPassword: a wrong old password ends the request here and nothing
    // changes.
    if (person.account.password !== old_password) refuse(WRONG);
    setPassword(c.var.world, person, password, password_confirmation);
    return done(c, CHANGED);
  })
  .post('/passwords/reset_password_with_otp', (c) => {
    const { world } = c.var;
    const { email, phone_number, otp_code, password, password_confirmation } = readQuery(c, reset);
    // If both are sent, the e-mail wins. Trimming and lowering the case matter because the code is
    // sent and later taken under this very text: " ABC " and "abc" must lead to the same code.
    const login = (email ?? phone_number ?? '').trim().toLowerCase();
    const person = requirePerson(findByLogin(world, login, namedCompany(c))[0]);
    // One route serves both steps. The first call has no code and only sends one; the client then
    // calls again with the code and the new password.
    if (!otp_code) {
      sendCode(world, login, 'password');
      return taken(c);
    }
    // Checked before the code is used up, so that the code still works after a refused password.
    checkNewPassword(password ?? '', password_confirmation ?? '');
    // The result is not used, so a code that does not fit must throw here to keep setPassword from
    // running.
    takeCode(world, login, 'password', otp_code);
    setPassword(world, person, password ?? '', password_confirmation ?? '');
    return taken(c);
  })
  .put('/passwords/:token', (c) => {
    const { employee } = readBody(c, z.object({ employee: z.object(newPassword) }));
    const { password, password_confirmation } = employee;
    // No login is sent here, so the token and the named company are all that resetPassword has to
    // find the account by.
    resetPassword(
      c.var.world,
      c.req.param('token'),
      namedCompany(c),
      password,
      password_confirmation,
    );
    return done(c, CHANGED);
  });
