/*
 * Publishes three surveys in a world and notifies one person of the first. Its dates are counted
 * from the world's clock, not the machine's, so they keep their distance from the present of that
 * world. The notice repeats the id and title of the first survey, and is sent after it has been
 * published.
 */
import { now } from '../world/clock.ts';
import { notify } from '../world/notifications.ts';
import type { Person } from '../world/people.ts';
import { publishSurvey } from '../world/surveys.ts';
import type { World } from '../world/World.ts';
import { words } from '../world/words.ts';

const DAY = 86_400_000;

/** Two open surveys, one of them without required questions, and a closed one. */
export function seedSurveys(world: World, person: Person) {
  // Takes negative and fractional days: 12 is twelve days ahead, -0.6 is 14.4 hours ago. The
  // result is an ISO string in UTC.
  const at = (days: number) => new Date(now(world) + days * DAY).toISOString();
  const title = words('How do you like working here?', 'ما رأيك في العمل معنا؟');
  // Holds one question of each type used here; the first two are required.
  publishSurvey(world, {
    id: 7,
    title,
    endsAt: at(12),
    questions: [
      {
        id: 71,
        type: 'rating',
        isRequired: true,
        title: words(
          'My manager listens to me and helps me to do my work well',
          'يستمع إليّ مديري ويساعدني على أداء عملي جيدًا',
        ),
      },
      {
        id: 72,
        type: 'nps',
        isRequired: true,
        title: words(
          'How likely are you to recommend us to a friend?',
          'ما احتمال أن توصي صديقًا بالعمل لدينا؟',
        ),
      },
      {
        id: 73,
        type: 'single_choice',
        title: words('Where do you work best?', 'أين تعمل بشكل أفضل؟'),
        options: [
          words('In the office', 'في المكتب'),
          words('At home', 'في المنزل'),
          words('Some days here, some days there', 'بعض الأيام هنا وبعضها هناك'),
        ],
      },
      {
        id: 74,
        type: 'multiple_choice',
        title: words('What would you like more of?', 'ما الذي تودّ المزيد منه؟'),
        options: [
          words('Training', 'التدريب'),
          words('Time with the team', 'وقت مع الفريق'),
          words('Flexible hours', 'ساعات مرنة'),
          words('Sports and health', 'الرياضة والصحة'),
        ],
      },
      {
        id: 75,
        type: 'open_text',
        title: words('What should we do first?', 'ما الذي ينبغي أن نبدأ به؟'),
      },
    ],
  });
  // The past end and `isClosed` are set together, so that date and state agree.
  publishSurvey(world, {
    id: 8,
    title: words('The summer outing', 'رحلة الصيف'),
    endsAt: at(-20),
    isClosed: true,
    questions: [{ id: 81, type: 'open_text', title: words('Where to?', 'إلى أين؟') }],
  });
  // `endsAt` is null: this survey is open without an end date.
  publishSurvey(world, {
    id: 9,
    title: words('One quick question', 'سؤال سريع'),
    endsAt: null,
    questions: [
      {
        id: 91,
        type: 'single_choice',
        title: words('Coffee or tea?', 'قهوة أم شاي؟'),
        options: [words('Coffee', 'قهوة'), words('Tea', 'شاي')],
      },
    ],
  });
  // The id must stay that of the first survey above, because it is what links the notice to it.
  notify(world, person, { category: 'survey', title, data: { id: 7 }, createdAt: at(-0.6) });
}
