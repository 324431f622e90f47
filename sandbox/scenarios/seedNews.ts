import { announce } from '../world/announcements.ts';
import { now } from '../world/clock.ts';
import { storeFile } from '../world/files.ts';
import { notificationsOf, notify } from '../world/notifications.ts';
import { makePdf } from '../world/pdf.ts';
import { colleaguesOf, type Person } from '../world/people.ts';
import type { World } from '../world/World.ts';
import { words } from '../world/words.ts';

const DAY = 86_400_000;

const NEWS: [en: string, ar: string][] = [
  ['New cafeteria hours', 'مواعيد جديدة للكافتيريا'],
  ['Parking on level 3 is closed on Thursday', 'مواقف الطابق الثالث مغلقة يوم الخميس'],
  ['Welcome our new colleagues', 'نرحب بزملائنا الجدد'],
  ['Health insurance cards are ready', 'بطاقات التأمين الصحي جاهزة'],
  ['Photos of the company day', 'صور يوم الشركة'],
  ['Fire drill next week', 'تجربة إخلاء الأسبوع القادم'],
  ['First-aid course: ten places left', 'دورة الإسعافات الأولية: عشرة مقاعد متبقية'],
];

/** Announcements of several months, and what happened around the employee lately. */
export function seedNews(world: World, employee: Person, colleague: Person) {
  const { companyId } = employee;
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
  announce(world, {
    companyId,
    parentId: policy.id,
    title: words('Questions and answers on working from home', 'أسئلة وأجوبة حول العمل من المنزل'),
    body: words('<p>Your questions, answered.</p>', '<p>إجابات عن أسئلتكم.</p>'),
    createdAt: at(0.2),
  });
  for (let index = 0; index < 18; index += 1) {
    const [en, ar] = NEWS[index % NEWS.length] ?? ['', ''];
    const announcement = announce(world, {
      companyId,
      title: words(en, ar),
      body: words(
        `<p>${en}. Ask HR for details.</p>`,
        `<p>${ar}. للتفاصيل راجعوا الموارد البشرية.</p>`,
      ),
      createdAt: at(3 + index * 5),
    });
    if (index > 1) announcement.readBy.add(employee.id);
  }

  for (const person of colleaguesOf(world, employee)) {
    for (const old of notificationsOf(world, person)) old.isRead = old.createdAt < at(1);
  }
  const { name } = colleague;
  notify(world, employee, {
    category: 'birthday',
    title: words(`It is ${name.en}'s birthday`, `اليوم عيد ميلاد ${name.ar}`),
    aboutId: colleague.id,
    createdAt: at(0.4),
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
