/*
 * Fills a world with spending data for one team: loose claims of the employee, and reports that
 * stop at different points between draft and payment. Each report is described by a plan, and one
 * helper plays it through: it creates the report, attaches the claims, submits it, then has it
 * rejected or its approval steps passed. Each of these events runs at its own number of hours ago.
 * The order matters, because later events read what earlier ones left on the same report object.
 * The results live in the world; nothing is returned.
 */
import { today } from '../world/attendance.ts';
import { hoursAgo } from '../world/clock.ts';
import { addDays } from '../world/days.ts';
import { storeFile } from '../world/files.ts';
import { getPerson, type Person } from '../world/people.ts';
import { pass } from '../world/requests/decisions.ts';
import { findRequest } from '../world/requests/requestStore.ts';
import { makeReceipt } from '../world/spending/receiptPdf.ts';
import { rejectReport, submitReport } from '../world/spending/reports.ts';
import {
  addClaim,
  addReport,
  type SpendClaim,
  type SpendReport,
} from '../world/spending/spendStore.ts';
import type { World } from '../world/World.ts';
import { type Written, words } from '../world/words.ts';
import type { Team } from './seedRequests.ts';

/**
 * The amount is in SAR, also on the receipt unless `more.foreign` says otherwise. With a null
 * merchant no receipt is made.
 */
type Purchase = [
  merchant: string | null,
  amount: number,
  categoryId: number | null,
  more?: Partial<SpendClaim>,
];

type Plan = {
  person: Person;
  title: Written;
  /** Hours since its first claim was entered. */
  hours: number;
  purchases: Purchase[];
  /**
   * When left out, the report keeps its claims but is not submitted.
   */
  fate?: 'in_review' | 'half_approved' | 'approved' | 'paid' | 'rejected' | 'rejected_for_good';
  description?: Written;
  /**
   * Spread last into the new report, so these fields are there before it is submitted and win over
   * title and description.
   */
  facts?: Partial<SpendReport>;
};

/** What a team has spent: loose claims, and reports in every state. */
export function seedSpending(world: World, { employee, manager, colleagues }: Team) {
  // Returns the new claim so that `file` can attach it to a report. `more` is spread last and can
  // replace any field set before it, the receipt included.
  const enter = (person: Person, hours: number, [merchant, amount, categoryId, more]: Purchase) =>
    hoursAgo(world, hours, () => {
      // Rounded up to whole days: 5 hours give 1 day before `today`, 30 hours give 2.
      const purchaseDate = addDays(today(world), -Math.ceil(hours / 24));
      // A foreign price changes what the receipt is made from, not the claim's amount: the receipt
      // gets 96 USD while the claim keeps 360, which is 96 × 3.75.
      const paid = { amount, currency: 'SAR', ...more?.foreign };
      const receipt = merchant && makeReceipt({ ...paid, merchant, categoryId, day: purchaseDate });
      return addClaim(world, person, {
        merchant,
        amount,
        categoryId,
        purchaseDate,
        receipt: receipt ? storeFile(world, 'Receipt.pdf', 'application/pdf', receipt) : null,
        ...more,
      });
    });

  // Plays a plan forward in time. With 80 hours, the claims are entered 80 hours ago, the report
  // is submitted 78 hours ago and its first step passes 72 hours ago. Plans whose steps pass need
  // more than 8 hours, plus one for each further step, or the last events would not lie in the
  // past.
  function file({ person, title, hours, purchases, fate, description, facts }: Plan) {
    const report = hoursAgo(world, hours, () =>
      addReport(world, person, { title, description: description ?? null, ...facts }),
    );
    // Claims join before the report is submitted. An empty list leaves a report without claims.
    for (const purchase of purchases) enter(person, hours, purchase).reportId = report.id;
    if (!fate) return;
    hoursAgo(world, hours - 2, () => submitReport(world, person, report));
    if (fate === 'in_review') return;
    // Both rejections take this path and differ in their reason and in `isFinal`. The manager
    // rejects here, whereas the passes below are made by each step's assignee.
    if (fate.startsWith('rejected')) {
      const isFinal = fate === 'rejected_for_good';
      const reason = isFinal
        ? words('Private purchases are not covered.', 'المشتريات الشخصية غير مشمولة.')
        : words('Please add who took part.', 'أرجو إضافة أسماء المشاركين.');
      hoursAgo(world, hours - 5, () => rejectReport(world, manager, report, reason, isFinal));
      return;
    }
    // Works only after submission, since the request is found by the last id on the report.
    const request = findRequest(world, report.requestIds.at(-1) ?? 0);
    // `half_approved` passes the first step alone, so it takes a request with two or more steps to
    // leave something open.
    const reviewed = fate === 'half_approved' ? request.steps.slice(0, 1) : request.steps;
    for (const [index, step] of reviewed.entries()) {
      const reviewer = getPerson(world, step.assigneeId);
      // Steps pass in order, one hour apart: for 300 hours, 292 hours ago, then 291, and so on.
      hoursAgo(world, hours - 8 - index, () => pass(world, request, step, reviewer));
    }
    // Set last, when the steps have passed, so that none of the calls above meets a report that is
    // already paid.
    if (fate === 'paid') report.status = 'paid';
  }

  // If there are fewer than three colleagues, the employee takes the free places, so every plan
  // below has a person.
  const [first = employee, second = employee, third = employee] = colleagues;
  const usd = { amount: 96, currency: 'USD', rate: 3.75, reason: null };

  file({
    person: employee,
    title: words('Usability tests in Dammam', 'اختبارات قابلية الاستخدام في الدمام'),
    hours: 30,
    description: words(
      'Two days with customers of the eastern region',
      'يومان مع عملاء المنطقة الشرقية',
    ),
    purchases: [
      ['Saudi Railways Company', 190, 2],
      ['Braira Hotel Dammam', 640, 3],
    ],
  });
  file({
    person: employee,
    title: words('March subscriptions', 'اشتراكات مارس'),
    hours: 27,
    purchases: [],
  });
  file({
    person: employee,
    title: words('Design conference, Dubai', 'مؤتمر التصميم، دبي'),
    hours: 52,
    fate: 'in_review',
    purchases: [
      ['Flynas', 780, 3],
      ['Rove Downtown', 1380, 3],
      ['Dubai Taxi', 92.5, 21],
    ],
  });
  file({
    person: employee,
    title: words('Dinner with the research panel', 'عشاء مع المشاركين في البحث'),
    hours: 190,
    fate: 'rejected',
    purchases: [['Najd Village Restaurant', 286, 11]],
  });
  file({
    person: employee,
    title: words('Gift cards', 'بطاقات هدايا'),
    hours: 400,
    fate: 'rejected_for_good',
    purchases: [['Virgin Megastore', 450, 4]],
  });
  file({
    person: employee,
    title: words('Prototyping material', 'مواد النماذج الأولية'),
    hours: 300,
    fate: 'approved',
    purchases: [['Jarir Bookstore', 239.9, 4]],
    facts: { payrollSync: 'synced', accountingSync: 'sync_failed' },
  });
  file({
    person: employee,
    title: words('Accessibility course', 'دورة سهولة الوصول'),
    hours: 900,
    fate: 'paid',
    purchases: [['Interaction Design Academy', 2250, 6]],
    facts: { payrollSync: 'synced', accountingSync: 'synced' },
  });

  const loose: Purchase[] = [
    ['Careem', 47, 21],
    ['Barn’s Coffee', 38.5, 12],
    ['Figma', 360, 5, { foreign: usd, description: words('Editor seat', 'رخصة محرر') }],
    [
      'Lusin Restaurant',
      412,
      11,
      { description: words('Lunch with the Ministry of Culture', 'غداء مع وزارة الثقافة') },
    ],
    [null, 64, null],
  ];
  // Entered 5, 8, 11, 14 and 17 hours ago. They stay loose because no `reportId` is set on them
  // here.
  for (const [index, purchase] of loose.entries()) enter(employee, 5 + index * 3, purchase);

  file({
    person: second,
    title: words('Trade fair in Jeddah', 'معرض تجاري في جدة'),
    hours: 43,
    fate: 'in_review',
    purchases: [
      ['Saudia', 560, 3],
      ['Careem', 80, 21],
    ],
  });
  file({
    person: first,
    title: words(
      'Site survey and installation of the new gateway devices in the Tabuk and Al Ula branches',
      'معاينة المواقع وتركيب أجهزة البوابة الجديدة في فرعي تبوك والعلا',
    ),
    hours: 46,
    fate: 'in_review',
    purchases: [
      ['Shaza Al Ula', 2480, 3],
      ['Aldrees Petroleum', 310, 22],
    ],
  });
  file({
    person: third,
    title: words('Test phones', 'هواتف للاختبار'),
    hours: 80,
    fate: 'half_approved',
    purchases: [['Extra Stores', 3299, 4]],
  });
  file({
    person: third,
    title: words('Team breakfast', 'فطور الفريق'),
    hours: 20,
    purchases: [['Paul Bakery', 210, 12]],
  });
}
