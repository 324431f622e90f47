/*
 * Changes passwords, either directly or through a mailed link. A token stands for a person's id
 * until it is used: resetPassword turns it back into the person, lets setPassword do the work and
 * then deletes it. Both ways pass checkNewPassword before the account is touched.
 */
import type { Company } from './companies.ts';
import { makeToken, send } from './outbox.ts';
import { companyOf, getPerson, introduce, type Person } from './people.ts';
import { refuse } from './Refusal.ts';
import { getBuildSettings } from './settings.ts';
import { type World, worldState } from './World.ts';
import { words } from './words.ts';

const getResetTokens = worldState(() => new Map<string, number>());

export function issueResetToken(world: World, person: Person): string {
  const token = makeToken();
  getResetTokens(world).set(token, person.id);
  return token;
}

export function mailResetLink(world: World, person: Person) {
  const token = issueResetToken(world, person);
  const domain = getBuildSettings(world, world.address).WEB_DOMAIN;
  const link = `https://${companyOf(world, person).slug}.${domain}/change_password?token=${token}`;
  send(world, {
    to: person.email,
    subject: 'Choose a new password',
    text: `Open ${link} to choose a new password.`,
    token,
    link,
  });
}

export function checkNewPassword(password: string, repeated: string) {
  if (password !== repeated) {
    refuse(words('The two passwords differ.', 'كلمتا المرور غير متطابقتين.'));
  }
  // Letters of every script count, Arabic ones included, but a digit must be one of 0 to 9.
  if (password.length < 8 || !/\d/.test(password) || !/\p{L}/u.test(password)) {
    refuse(
      words(
        'A password needs at least 8 characters, with a letter and a digit.',
        'يجب أن تتكون كلمة المرور من 8 أحرف على الأقل وأن تحتوي على حرف ورقم.',
      ),
    );
  }
}

export function setPassword(world: World, person: Person, password: string, repeated: string) {
  checkNewPassword(password, repeated);
  // Besides the password this resets the account's attempts to 5 and clears both flags that ask
  // for a change.
  Object.assign(person.account, {
    password,
    attemptsLeft: 5,
    isPasswordExpired: false,
    mustChangePassword: false,
  });
  const role = Object.keys(world.people).find((name) => world.people[name]?.id === person.id);
  if (role) introduce(world, role, person);
}

export function resetPassword(
  world: World,
  token: string,
  company: Company,
  password: string,
  repeated: string,
) {
  const id = getResetTokens(world).get(token);
  const person = id === undefined ? undefined : getPerson(world, id);
  // An unknown token leaves person undefined, so this one comparison covers it as well as a token
  // of another company.
  if (person?.companyId !== company.id) {
    refuse(words('This link has expired or was used.', 'انتهت صلاحية الرابط أو سبق استخدامه.'));
  }
  setPassword(world, person, password, repeated);
  // Comes last so that a refused password leaves the token usable for another try.
  getResetTokens(world).delete(token);
}
