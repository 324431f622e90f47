/*
 * Signs people in and keeps track of which token belongs to whom. A sign-in passes the password,
 * account and second-factor checks in a fixed order, and then `startSession` stores a token that
 * `findViewer` later turns back into a person. Sign-on tokens skip the password checks but end in
 * the same `startSession`, so suspension and device blocks apply to both ways in. The tokens live
 * in the state of one world.
 */
import type { Company } from './companies.ts';
import { makeToken, sendCode, takeCode } from './outbox.ts';
import { issueResetToken } from './passwords.ts';
import { companyOf, findByLogin, getPerson, type Person } from './people.ts';
import { Refusal, refuse } from './Refusal.ts';
import { type World, worldState } from './World.ts';
import { words } from './words.ts';

/**
 * Both maps lead from a token to a person's id.
 */
type Tokens = { sessions: Map<string, number>; oneTime: Map<string, number> };

const getTokens = worldState((): Tokens => ({ sessions: new Map(), oneTime: new Map() }));

type SignIn = {
  login: string;
  password: string;
  otp_code?: string | undefined;
  captcha_token?: string | undefined;
};

export type SignInAnswer = {
  access_token?: string;
  suspended_token?: string;
  two_factor_required?: boolean;
  password_reset_token?: string;
  device_registered_in_last_login?: boolean;
};

const WRONG_PASSWORD = words(
  'The login or the password is not right.',
  'بيانات الدخول أو كلمة المرور غير صحيحة.',
);

/**
 * Once no attempts are left, even the right password is refused. Before that, a right one restores
 * all 5. An unknown login gets the same words but no count of attempts, as there is no account to
 * count on.
 */
function requirePassword(person: Person | undefined, password: string): asserts person {
  if (person && person.account.password === password && person.account.attemptsLeft > 0) {
    person.account.attemptsLeft = 5;
    return;
  }
  if (!person) refuse(WRONG_PASSWORD);
  person.account.attemptsLeft = Math.max(0, person.account.attemptsLeft - 1);
  refuse(WRONG_PASSWORD, {
    policies: { is_google_captcha_enabled: false, attempts: person.account.attemptsLeft },
  });
}

/**
 * A block whose scope is not `app` does not stop anybody here.
 */
export function refuseBlockedDevice({ account }: Person) {
  if (!account.deviceBlock || account.deviceBlockScope !== 'app') return;
  throw new Refusal(401, { error: 'device_binding_restriction', block_type: account.deviceBlock });
}

export function signIn(
  world: World,
  company: Company,
  { login, password, otp_code, captcha_token }: SignIn,
  device: string,
): SignInAnswer {
  const person = findByLogin(world, login, company)[0];
  // Comes before the password check, so a sign-in that still lacks the captcha costs no attempt.
  if (person?.account.isChallenged && !captcha_token) {
    throw new Refusal(409, {
      error: words('Please confirm that you are a person.', 'يرجى تأكيد أنك لست روبوتًا.'),
      policies: { is_google_captcha_enabled: true, attempts: person.account.attemptsLeft },
    });
  }
  requirePassword(person, password);
  const { account } = person;
  if (account.mustChangePassword) {
    throw new Refusal(403, {
      error: words('Choose a new password first.', 'يجب اختيار كلمة مرور جديدة أولًا.'),
      required_change_password: true,
    });
  }
  // An expired password yields a reset token in place of a session, and no second factor is asked
  // for.
  if (account.isPasswordExpired) return { password_reset_token: issueResetToken(world, person) };
  if (account.hasSecondFactor) {
    // Signing in takes two calls here: the first sends the code and starts no session, the second
    // repeats login and password together with the code.
    if (!otp_code) {
      sendCode(world, person.email, 'sign-in');
      return { two_factor_required: true };
    }
    takeCode(world, person.email, 'sign-in', otp_code);
  }
  return startSession(world, person, device);
}

export function startSession(world: World, person: Person, device: string): SignInAnswer {
  const { account } = person;
  // The suspended token is not put into `sessions`, so `findViewer` does not know it.
  if (account.isSuspended) return { suspended_token: makeToken() };
  refuseBlockedDevice(person);
  // An empty device name is neither remembered nor reported as new. A named device counts as new
  // only the first time.
  const isNewDevice = device !== '' && !account.devices.includes(device);
  if (isNewDevice) account.devices.push(device);
  account.hasSignedInBefore = true;
  const token = makeToken();
  getTokens(world).sessions.set(token, person.id);
  return {
    access_token: token,
    two_factor_required: false,
    device_registered_in_last_login: isNewDevice,
  };
}

export function endSession(world: World, token: string) {
  getTokens(world).sessions.delete(token);
}

export function findViewer(world: World, token: string): Person | undefined {
  const id = getTokens(world).sessions.get(token);
  return id === undefined ? undefined : getPerson(world, id);
}

/** A token that a sign-on page hands to the client, good for one session. */
export function issueSignOnToken(world: World, person: Person): string {
  const token = makeToken();
  getTokens(world).oneTime.set(token, person.id);
  return token;
}

export function redeemSignOnToken(
  world: World,
  company: Company,
  token: string,
  device: string,
): SignInAnswer {
  const { oneTime } = getTokens(world);
  const id = oneTime.get(token);
  // Deleted before the checks, so a token is used up even when the sign-on is then refused, for
  // example at another company.
  oneTime.delete(token);
  const person = id === undefined ? undefined : getPerson(world, id);
  if (!person || companyOf(world, person) !== company) {
    refuse(words('This sign-in link has expired.', 'انتهت صلاحية رابط الدخول.'));
  }
  return startSession(world, person, device);
}
