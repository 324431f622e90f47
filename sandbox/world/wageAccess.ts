/*
 * Lets a person draw part of their salary before payday. The person first registers through
 * sendActivationCode and activate, then asks for an amount with initiate and settles it with
 * confirm, which files an EwaRequest. The allowed amount is worked out from the salary and the
 * standing requests each time, so a filed request lowers it without a separate balance. Permits
 * and unconfirmed drafts are kept per world, one for each person.
 */
import { now } from './clock.ts';
import { dayAt } from './days.ts';
import { eitherForm } from './eitherForm.ts';
import { fileUrl, type StoredFile, storeFile } from './files.ts';
import { sendCode, takeCode } from './outbox.ts';
import { makePdf } from './pdf.ts';
import { companyOf, type Person } from './people.ts';
import { Misuse, refuse } from './Refusal.ts';
import { fileRequest } from './requests/fileRequest.ts';
import { isStanding, requestsOf } from './requests/requestStore.ts';
import { salaryOf } from './salaries.ts';
import { nextId, type World, worldState } from './World.ts';
import { words } from './words.ts';

const ALL_DRAWN = words(
  'You have drawn all that you have earned so far. You can ask again after payday.',
  'لقد سحبت كل ما كسبته حتى الآن. يمكنك تقديم طلب جديد بعد صرف الراتب.',
);
const NOT_REGISTERED = words(
  'Earned salary has not been activated for you.',
  'لم يتم تفعيل الراتب المكتسب لك.',
);
/**
 * The length of the codes for both activation and requests.
 */
const DIGITS = 4;

/**
 * HTML in two languages that must say the same. The fee described here is charged in confirm, so
 * change them together.
 */
export const TERMS = {
  title: words('Terms and conditions', 'الشروط والأحكام'),
  details: words(
    `<p>Earned salary lets you have part of this month's pay before payday.</p>
     <h3>What it costs</h3>
     <ul><li>SAR 40 for every 1,000 that you begin, plus VAT</li><li>No interest</li></ul>
     <h3>How you pay it back</h3>
     <p>The amount and its fee are taken from <strong>your next salary</strong>. Your employer sees the request and approves it.</p>
     <h3>Your data</h3>
     <p>We share your name, your residence permit and your salary with the bank that pays you, and with nobody else.</p>`,
    `<p>يتيح لك الراتب المكتسب الحصول على جزء من راتب هذا الشهر قبل موعد صرفه.</p>
     <h3>التكلفة</h3>
     <ul><li>40 ريالًا عن كل 1,000 ريال أو جزء منها، إضافة إلى ضريبة القيمة المضافة</li><li>دون فوائد</li></ul>
     <h3>السداد</h3>
     <p>يُخصم المبلغ ورسومه من <strong>راتبك القادم</strong>. يطّلع صاحب العمل على الطلب ويوافق عليه.</p>
     <h3>بياناتك</h3>
     <p>نشارك اسمك وإقامتك وراتبك مع البنك الذي يحوّل إليك المبلغ فقط.</p>`,
  ),
};

const getPermits = worldState(() => new Map<number, StoredFile>());

export function permitRecord(world: World, person: Person) {
  const permits = getPermits(world);
  // The file is made when first asked for and then kept, so later calls give the same one.
  const file =
    permits.get(person.id) ??
    storeFile(world, 'Iqama.pdf', 'application/pdf', makePdf([`Iqama ${person.identityNumber}`]));
  permits.set(person.id, file);
  return {
    document_number: person.identityNumber,
    attachments: [{ file_url: fileUrl(world, file), file_name: file.name }],
  };
}

export function sendActivationCode(world: World, person: Person, identityNumber: string) {
  // Checked first, so a wrong number sends no code.
  if (identityNumber !== person.identityNumber)
    throw new Misuse(`${identityNumber} is not the person's residence permit`);
  // The purpose must match the one that activate passes to takeCode.
  sendCode(world, person.phone, 'wage access', DIGITS);
}

export function activate(world: World, person: Person, code: string | undefined) {
  // Only companies with this switch on ask for the code; for the others registration goes through
  // without one. A missing code is checked as an empty text.
  if (companyOf(world, person).wageAccess.isAbsherEnabled) {
    takeCode(world, person.phone, 'wage access', code ?? '');
  }
  person.wageAccess.isRegistered = true;
}

/** Half a month's salary, less what was asked for before. */
function getAllowedAmount(world: World, person: Person): number {
  // Requests that no longer stand don't reduce what is left.
  const drawn = requestsOf<{ amount: number }>(world, person, 'EwaRequest')
    .filter(isStanding)
    .reduce((sum, { facts }) => sum + facts.amount, 0);
  // A salary of 9,001 allows 4,500; with 1,200 drawn, 3,300 are left. The floor of 0 matters when
  // the salary has dropped below what was drawn.
  return Math.max(Math.floor(salaryOf(world, person).total / 2) - drawn, 0);
}

export function wageRecord(world: World, person: Person) {
  const allowed = getAllowedAmount(world, person);
  const { isRegistered } = person.wageAccess;
  // 100 is also the least that initiate accepts. With 99 left the person is told that all is
  // drawn, as nothing more can be asked for.
  const isOpen = isRegistered && allowed >= 100;
  return {
    allowed_amount: eitherForm(person.id, allowed, allowed.toFixed(1)),
    is_applicable_for_ewa: isOpen,
    ineligibility_reason: isOpen ? null : isRegistered ? ALL_DRAWN : NOT_REGISTERED,
  };
}

type Draft = { id: number; amount: number; reason?: string | undefined };
/**
 * Keyed by person, so a new draft replaces the old one and the old id can't be confirmed any more.
 */
const getDrafts = worldState(() => new Map<number, Draft>());

/** Keeps the request until it is confirmed; a later one takes its place. */
export function initiate(world: World, person: Person, amount: string, reason?: string): number {
  const value = Number(amount);
  // Written as a negation so that NaN fails too: for "abc", a plain test for less than 100 would
  // be false and let it through.
  if (!(value >= 100)) throw new Misuse(`"${amount}" is too little to ask for`);
  if (value > getAllowedAmount(world, person))
    refuse(words('This is more than you may have now.', 'هذا أكثر مما يمكنك الحصول عليه الآن.'));
  const draft = { id: nextId(world), amount: value, reason };
  getDrafts(world).set(person.id, draft);
  sendCode(world, person.phone, 'wage request', DIGITS);
  return draft.id;
}

export function confirm(world: World, person: Person, requestId: number, code: string) {
  const draft = getDrafts(world).get(person.id);
  // Also fails without any draft, since undefined is not the asked id.
  if (draft?.id !== requestId) throw new Misuse(`Request ${requestId} waits for no code`);
  // The code is taken before the draft is deleted, so if takeCode throws, the draft is still there
  // to be confirmed.
  takeCode(world, person.phone, 'wage request', code);
  // Gone before the request is filed, so one draft can't be filed twice.
  getDrafts(world).delete(person.id);
  const { amount, reason } = draft;
  // The fee is 46 for each 1,000 begun: 1,500 counts as two and costs 92. The amount in the facts
  // is what getAllowedAmount adds up later.
  fileRequest(world, {
    type: 'EwaRequest',
    person,
    reason,
    facts: {
      amount,
      charges: Math.ceil(amount / 1000) * 46,
      organization: { currency_type: companyOf(world, person).currency.code },
      date: dayAt(now(world)),
    },
  });
}
