/*
 * Answers a question by looking for keywords in English or Arabic, and gives back the whole list
 * of frames at once. Leave is tested before the manager, so a question that mentions both gets the
 * balance.
 */
import { balanceOf } from './leaves/balances.ts';
import { ANNUAL } from './leaves/leaveTypes.ts';
import { getPerson, type Person } from './people.ts';
import { nextId, type World } from './World.ts';
import { type Locale, words } from './words.ts';

type Frame = { answer?: string; info?: string; error?: string; message_id?: number };

const LOOKING = words('I am looking that up.', 'لحظة، أبحث عن ذلك.');
const UNKNOWN = words(
  'I know about:\n\n- your **leave balance**\n- your **manager**\n- [company policies](https://kelvo.example/policies)',
  'يمكنني مساعدتك في:\n\n- **رصيد إجازاتك**\n- **مديرك**\n- [سياسات المنشأة](https://kelvo.example/policies)',
);

/** What the assistant sends for one question, frame by frame. */
export function answerQuestion(world: World, person: Person, question: string, lang: Locale) {
  // Each answer draws its own message id, while the info frame carries none.
  const say = (text: { en: string; ar: string }): Frame => ({
    answer: text[lang],
    message_id: nextId(world),
  });
  if (/leave|إجاز/i.test(question)) {
    const { left } = balanceOf(world, person, ANNUAL);
    const balance = words(
      `You have **${left} days** of annual leave left.`,
      `رصيدك المتبقي من الإجازة السنوية بالأيام: **${left}**.`,
    );
    return [{ info: LOOKING[lang] }, say(balance)];
  }
  // Somebody without a manager falls through to the general answer, even when the question asks
  // for one.
  if (/manager|مدير/i.test(question) && person.managerId) {
    const { name } = getPerson(world, person.managerId);
    return [say(words(`Your manager is **${name.en}**.`, `مديرك هو **${name.ar}**.`))];
  }
  return [say(UNKNOWN)];
}
