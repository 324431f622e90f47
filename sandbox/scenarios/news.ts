/*
 * Holds ready-made announcements in English and Arabic, which seedNews turns into real ones. It
 * walks the list by index modulo its length: with seven entries, the eighth announcement repeats
 * the first. Position in the list therefore decides the age, and only the title has to be given.
 */
import { type Words, words } from '../world/words.ts';

/**
 * Without a body, seedNews writes a short paragraph from the title. The body is HTML, and so is
 * that paragraph, so a title used without a body ends up inside markup. The photos are a count and
 * not files: 3 makes three generated pictures, numbered from 1, and leaving it out makes none. The
 * order of the comments sets their times and picks their authors, so moving one changes both.
 */
export type News = {
  title: Words;
  body?: Words;
  photos?: number;
  /** Comments of colleagues, the oldest first. */
  comments?: Words[];
};

/** Announcements, the newest first. When more are needed, the list is repeated. */
export const NEWS: News[] = [
  {
    title: words('New cafeteria hours', 'مواعيد جديدة للكافتيريا'),
    body: words(
      `<p>From <strong>Sunday</strong> the cafeteria opens earlier:</p>
       <table><tr><th>Meal</th><th>Hours</th></tr><tr><td>Breakfast</td><td>7:00 to 9:30</td></tr>
       <tr><td>Lunch</td><td>12:00 to 2:30</td></tr></table>
       <p>The menu of the week is on <a href="https://example.com/menu">the cafeteria's page</a>.</p>`,
      `<p>ابتداءً من يوم <strong>الأحد</strong> تفتح الكافتيريا أبوابها مبكرًا:</p>
       <table><tr><th>الوجبة</th><th>المواعيد</th></tr><tr><td>الإفطار</td><td>7:00 إلى 9:30</td></tr>
       <tr><td>الغداء</td><td>12:00 إلى 2:30</td></tr></table>
       <p>قائمة الأسبوع على <a href="https://example.com/menu">صفحة الكافتيريا</a>.</p>`,
    ),
    photos: 1,
    comments: [
      words('Finally! Breakfast before the stand-up.', 'أخيرًا! إفطار قبل اجتماع الصباح.'),
      words('Will there be karak on both floors?', 'هل سيتوفر الكرك في الطابقين؟'),
      words(
        'Yes, on both. The machine on the second floor is being replaced this week.',
        'نعم، في الطابقين. سيتم استبدال آلة الطابق الثاني هذا الأسبوع.',
      ),
      words('Thank you to the whole team.', 'شكرًا للفريق كله.'),
    ],
  },
  {
    title: words(
      'Parking on level 3 is closed on Thursday',
      'مواقف الطابق الثالث مغلقة يوم الخميس',
    ),
  },
  { title: words('Welcome our new colleagues', 'نرحب بزملائنا الجدد') },
  { title: words('Health insurance cards are ready', 'بطاقات التأمين الصحي جاهزة') },
  {
    title: words('Photos of the company day', 'صور يوم الشركة'),
    body: words(
      '<p>What an evening in the dunes. Thank you for coming!</p>',
      '<p>يا لها من أمسية بين الكثبان. شكرًا لحضوركم!</p>',
    ),
    photos: 3,
    comments: [words('The best one so far.', 'الأجمل حتى الآن.')],
  },
  { title: words('Fire drill next week', 'تجربة إخلاء الأسبوع القادم') },
  {
    title: words('First-aid course: ten places left', 'دورة الإسعافات الأولية: عشرة مقاعد متبقية'),
    body: words(
      '<h3>What you learn</h3><ul><li>Recognise an emergency</li><li>Resuscitation</li><li>Wounds and burns</li></ul>',
      '<h3>ماذا ستتعلم</h3><ul><li>التعرف على الحالات الطارئة</li><li>الإنعاش</li><li>الجروح والحروق</li></ul>',
    ),
  },
];
