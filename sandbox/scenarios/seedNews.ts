/*
 * Publishes announcements with files, comments and reactions, and gives the employee a few
 * notifications. Times are counted back from the world's clock, and ids returned by one call feed
 * the next: the policy's id links the follow-up to it, and a comment's id receives the like. The
 * rest of the announcements come from the NEWS list, spread over about three months.
 */
import { announce, commentOn, react } from '../world/announcements.ts';
import { now } from '../world/clock.ts';
import { storeFile } from '../world/files.ts';
import { notificationsOf, notify } from '../world/notifications.ts';
import { makePdf } from '../world/pdf.ts';
import { colleaguesOf, type Person } from '../world/people.ts';
import { makePhoto } from '../world/photo.ts';
import type { World } from '../world/World.ts';
import { words } from '../world/words.ts';
import { NEWS, type News } from './news.ts';

const DAY = 86_400_000;

/** Announcements of several months, and what happened around the employee lately. */
export function seedNews(world: World, employee: Person, colleague: Person) {
  const { companyId } = employee;
  // Takes fractions as well: 0.2 days is 4.8 hours ago. The result is an ISO string in UTC, a form
  // in which text order is also time order.
  const at = (days: number) => new Date(now(world) - days * DAY).toISOString();

  const policy = announce(world, {
    companyId,
    title: words('Working from home: the new policy', 'العمل من المنزل: السياسة الجديدة'),
    body: words(
      '<p>From next month you may work from home on <strong>two days a week</strong>. Agree on the days with your manager.</p>',
      '<p>ابتداءً من الشهر القادم يمكنك العمل من المنزل <strong>يومين في الأسبوع</strong>. اتفق على الأيام مع مديرك.</p>',
    ),
    priority: 'critical',
    createdAt: at(1),
    files: [storeFile(world, 'Policy.pdf', 'application/pdf', makePdf(['Working from home']))],
  });
  // Needs the id of the policy, so the policy has to be announced first.
  announce(world, {
    companyId,
    parentId: policy.id,
    title: words('Questions and answers on working from home', 'أسئلة وأجوبة حول العمل من المنزل'),
    body: words('<p>Your questions, answered.</p>', '<p>إجابات عن أسئلتكم.</p>'),
    createdAt: at(0.2),
  });
  const colleagues = colleaguesOf(world, employee);
  // The ages run from 3 days for index 0 to 3 + 17 * 5 = 88 days for the last, so all of these are
  // older than the policy.
  for (let index = 0; index < 18; index += 1) {
    const { title, body, photos = 0, comments = [] } = NEWS[index % NEWS.length] as News;
    const files = Array.from({ length: photos }, (_, seed) =>
      storeFile(world, `Photo ${seed + 1}.png`, 'image/png', makePhoto(seed)),
    );
    const announcement = announce(world, {
      companyId,
      title,
      body:
        body ??
        words(
          `<p>${title.en}. Ask HR for details.</p>`,
          `<p>${title.ar}. للتفاصيل راجعوا الموارد البشرية.</p>`,
        ),
      files,
      createdAt: at(3 + index * 5),
    });
    // Leaves the first two of the list unread for the employee and marks the older ones as read.
    if (index > 1) announcement.readBy.add(employee.id);
    // Comment times count from now and not from the announcement: 2.9, 2.7, 2.5 and 2.3 days ago
    // for four comments. The first announcement is 3 days old, so they follow it. From the
    // sixteenth comment on, the time would lie in the future.
    comments.forEach((text, place) => {
      // Authors are taken from the fourth colleague on, and the given colleague writes when the
      // list is too short.
      const author = colleagues[place + 3] ?? colleague;
      const { id } = commentOn(world, announcement.id, author, text, at(2.9 - place * 0.2));
      if (place === 0) react(world, id, colleague, 'like');
    });
  }

  for (const person of colleagues) {
    // Compares the ISO strings as text. It sets the flag both ways, so a notification of the last
    // day becomes unread even if it was read before.
    for (const old of notificationsOf(world, person)) old.isRead = old.createdAt < at(1);
  }
  const { name } = colleague;
  notify(world, employee, {
    category: 'birthday',
    title: words(`It is ${name.en}'s birthday`, `اليوم عيد ميلاد ${name.ar}`),
    message: words(
      `<p>Say <strong>happy birthday</strong> when you meet ${name.en} today.</p>`,
      `<p>قل <strong>كل عام وأنت بخير</strong> عندما تلتقي ${name.ar} اليوم.</p>`,
    ),
    aboutId: colleague.id,
    createdAt: at(0.4),
  });
  notify(world, employee, {
    category: 'anniversary',
    title: words('You have been with us for a year', 'مرّ عام على انضمامك إلينا'),
    message: words(
      '<p>Thank you for everything that you have done with us.</p>',
      '<p>شكرًا لك على كل ما أنجزته معنا.</p>',
    ),
    createdAt: at(160),
    isRead: true,
  });
  notify(world, employee, {
    category: 'shift_schedule_changed',
    title: words('Your schedule for next week is ready', 'جدولك للأسبوع القادم جاهز'),
    message: words(
      '<p>You start at <strong>9:00</strong> from Sunday to Thursday. The whole plan is attached.</p>',
      '<p>يبدأ دوامك الساعة <strong>9:00</strong> من الأحد إلى الخميس. الجدول كاملًا في المرفق.</p>',
    ),
    attachment: storeFile(world, 'Schedule.pdf', 'application/pdf', makePdf(['Schedule'])),
    createdAt: at(2),
    isRead: true,
  });
}
