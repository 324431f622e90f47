/*
 * Builds a complete starting world by mutating the one it is given; nothing is returned. The main
 * company comes first, then its people, who are created from the top of the hierarchy down because
 * each report needs the id of a manager who already exists. The smaller companies follow. Only
 * then come the steps that walk over everybody already present (workdays, holidays), and last the
 * seeding of requests, spending, news and surveys, which act on the people that addTeam returned.
 * People under a role name are registered with introduce.
 */
import { today } from '../world/attendance.ts';
import { addCompany, type Company } from '../world/companies.ts';
import { addDays, RIYADH, weekdayOf } from '../world/days.ts';
import { declareHoliday } from '../world/holidays.ts';
import {
  addPerson,
  introduce,
  listPeople,
  type NewPerson,
  type Person,
  rightsOver,
} from '../world/people.ts';
import { punchingOf } from '../world/schedule.ts';
import { nextId, type World } from '../world/World.ts';
import { words } from '../world/words.ts';
import { customKinds } from './customKinds.ts';
import { seedNews } from './seedNews.ts';
import { seedRequests } from './seedRequests.ts';
import { seedSpending } from './seedSpending.ts';
import { seedSurveys } from './seedSurveys.ts';
import { DEPARTMENTS, factsOf, TEAM } from './staff.ts';

/** A Saudi trading company with its departments, and three companies beside it. */
export function demo(world: World) {
  // The custom request kinds are built while the argument is evaluated, so they belong to the
  // company from the start. plainSamples later reads them from the company by position.
  const wahat = addCompany(world, {
    slug: 'wahat',
    name: words('Wahat Al Noor Trading', 'واحة النور التجارية'),
    customKinds: customKinds(world),
  });
  // Has to come before addHolidays, which picks the first entry of the company's places by name.
  addBranches(world, wahat);
  const team = addTeam(world, wahat);
  // The manager can punch anywhere, so that the client can be tried far from Riyadh as well.
  punchingOf(world, team.manager).policy = 'no_restriction';
  // The administrator is passed as the director, to whom the first person of each department
  // reports, so the team has to exist already.
  addDepartments(world, wahat, team.administrator);
  addSignInCases(world, wahat, team.manager);
  addOtherCompanies(world, team.manager);
  // Goes through the people who exist at this moment, so it stays after the steps that add people,
  // the other companies included. Anybody added later would keep the workdays that addPerson gave
  // them.
  workToday(world);
  // Also takes its list of people at the moment of the call, so that people added to the company
  // afterwards would not be in it.
  addHolidays(world, wahat);
  seedRequests(world, team);
  seedSpending(world, team);
  seedNews(world, team.employee, team.quiet);
  seedSurveys(world, team.employee);
}

function addBranches(world: World, { places }: Company) {
  // Pushes into the company's own array, which the destructured parameter still refers to, so
  // nothing has to be returned.
  places.push(
    {
      id: nextId(world),
      name: words('Warehouse', 'المستودع'),
      address: words(
        'Second Industrial City, Al Kharj Road, Riyadh',
        'المدينة الصناعية الثانية، طريق الخرج، الرياض',
      ),
      latitude: 24.546,
      longitude: 46.874,
      radius: 250,
      timezone: RIYADH,
    },
    {
      id: nextId(world),
      name: words('Jeddah branch', 'فرع جدة'),
      address: words('Madinah Road, Al Hamra, Jeddah', 'طريق المدينة، الحمراء، جدة'),
      latitude: 21.5292,
      longitude: 39.1611,
      radius: 100,
      timezone: RIYADH,
    },
  );
}

/** One past holiday and one coming one, both far from the days that people file requests for. */
function addHolidays(world: World, { id, places }: Company) {
  // The world holds people of several companies, and a holiday of this one must be declared for
  // its own people only.
  const people = listPeople(world).filter(({ companyId }) => companyId === id);
  const day = (count: number) => addDays(today(world), count);
  // Takes the nearest of three successive days whose weekday number is below 5. If the day 11 days
  // ago has number 6, the day before it has 5, and the search ends 13 days ago at number 4. The
  // last operand covers the undefined that find may return by its type.
  const anniversary = [-11, -12, -13].map(day).find((one) => weekdayOf(one) < 5) ?? day(-11);
  declareHoliday(world, people, {
    name: words('Company anniversary', 'ذكرى تأسيس الشركة'),
    from: anniversary,
    to: anniversary,
  });
  // Limited to the first place of the company. slice, unlike an index, gives an empty list of
  // locations instead of an error when there are no places.
  declareHoliday(world, people, {
    name: words('Spring break', 'عطلة الربيع'),
    from: day(20),
    to: day(21),
    groups: { locations: places.slice(0, 1).map(({ name }) => name) },
  });
}

/** Makes today a workday for everybody, so that there is a shift to punch even on a Friday. */
function workToday(world: World) {
  // Taken once before the loop, so that everybody gets the same weekday.
  const weekday = weekdayOf(today(world));
  for (const person of listPeople(world)) {
    const punching = punchingOf(world, person);
    // The Set keeps a weekday that is already there from appearing twice, and a new one goes to
    // the end, so the list is not necessarily sorted. Assigning a new array instead of pushing
    // leaves any other holder of the old array unaffected.
    punching.workdays = [...new Set([...punching.workdays, weekday])];
  }
}

/**
 * Each call draws a new id, so two people with the same title would still have two different job
 * titles.
 */
const jobTitle = (world: World, en: string, ar: string) => ({
  id: nextId(world),
  name: words(en, ar),
});

/**
 * Creates the administrator, then the manager, then everybody who reports to the manager. The
 * result has the named people as properties and the rest as a plain list of colleagues.
 */
function addTeam(world: World, { id: companyId }: Company) {
  const digital = words('Digital products', 'المنتجات الرقمية');
  const administrator = addPerson(world, {
    companyId,
    firstName: words('Noura', 'نورة'),
    name: words('Noura Al-Qahtani', 'نورة القحطاني'),
    gender: 'female',
    jobTitle: jobTitle(world, 'HR director', 'مديرة الموارد البشرية'),
    department: words('Human resources', 'الموارد البشرية'),
    roles: ['employee', 'admin'],
    isSuperAdmin: true,
    permissions: rightsOver('all'),
  });
  // The salary right is written after the spread, so it replaces whatever rightsOver gives for
  // that key and narrows it to the manager's own data. Written before the spread, it could be
  // overwritten.
  const manager = addPerson(world, {
    companyId,
    firstName: words('Khalid', 'خالد'),
    name: words('Khalid Al-Harbi', 'خالد الحربي'),
    jobTitle: jobTitle(world, 'Head of digital products', 'رئيس المنتجات الرقمية'),
    department: digital,
    managerId: administrator.id,
    roles: ['employee', 'manager'],
    permissions: {
      ...rightsOver(['myself', 'subordinates']),
      view_salary_and_financial_information: 'myself',
    },
  });
  // The facts are spread last, so a caller can replace the manager or the department. The company
  // cannot be replaced, because the parameter type leaves it out.
  const member = (facts: Omit<NewPerson, 'companyId'>) =>
    addPerson(world, { companyId, managerId: manager.id, department: digital, ...facts });

  const employee = member({
    firstName: words('Sara', 'سارة'),
    name: words('Sara Al-Otaibi', 'سارة العتيبي'),
    gender: 'female',
    jobTitle: jobTitle(world, 'Product designer', 'مصممة منتجات'),
  });
  const newHire = member({
    firstName: words('Omar', 'عمر'),
    name: words('Omar Al-Zahrani', 'عمر الزهراني'),
    jobTitle: jobTitle(world, 'Software engineer', 'مهندس برمجيات'),
    onboarding: { isActive: true, status: 'pending', templateId: 1 },
    account: { hasSignedInBefore: false },
  });
  const arabicSpeaker = member({
    firstName: words('Fahad', 'فهد'),
    name: words('Fahad Al-Dawsari', 'فهد الدوسري'),
    jobTitle: jobTitle(world, 'Content editor', 'محرر محتوى'),
    language: 'ar',
  });
  const wageAccess = member({
    firstName: words('Tariq', 'طارق'),
    name: words('Tariq Saleh', 'طارق صالح'),
    nationality: 'Yemeni',
    jobTitle: jobTitle(world, 'Support agent', 'موظف دعم'),
    wageAccess: { isOffered: true, isRegistered: false },
  });
  const quiet = member({
    firstName: words('Dana', 'دانة'),
    name: words('Dana Al-Fayez', 'دانة الفايز'),
    gender: 'female',
    jobTitle: jobTitle(world, 'Data analyst', 'محللة بيانات'),
    hidesAnnouncements: true,
  });
  // The staff list has a bare title, while a person needs a job title with an id. The title is
  // therefore taken out of the facts and wrapped with a fresh id.
  const colleagues = TEAM.map((colleague) => {
    const { title, ...facts } = factsOf(colleague);
    return member({ ...facts, jobTitle: { id: nextId(world), name: title } });
  });
  // These two differ from other members only through the leaves that seedRequests files for them:
  // one leave covers today, the other is already over.
  const away = {
    onLeave: member({
      firstName: words('Lama', 'لمى'),
      name: words('Lama Al-Rashid', 'لمى الراشد'),
      gender: 'female',
      jobTitle: jobTitle(world, 'UX researcher', 'باحثة تجربة مستخدم'),
    }),
    returning: member({
      firstName: words('Nawaf', 'نواف'),
      name: words('Nawaf Al-Balawi', 'نواف البلوي'),
      jobTitle: jobTitle(world, 'Product manager', 'مدير منتج'),
    }),
  };
  const people = {
    employee,
    manager,
    administrator,
    newHire,
    arabicSpeaker,
    wageAccess,
    quiet,
    ...away,
  };
  // The property names double as the role names, so renaming a key above changes the name under
  // which that person is introduced. The colleagues get no role and are reached only through the
  // returned list.
  for (const [role, person] of Object.entries(people)) introduce(world, role, person);
  return { ...people, colleagues };
}

/**
 * The order within a department matters: the first person listed reports to the director and
 * becomes the leader, and the others report to that leader. With A, B and C, A gets the director's
 * id, and B and C get A's.
 */
function addDepartments(world: World, { id: companyId }: Company, director: Person) {
  for (const { name, people } of DEPARTMENTS) {
    // Declared inside the outer loop, so that each department starts without a leader.
    let leader: Person | undefined;
    for (const colleague of people) {
      const { title, ...facts } = factsOf(colleague);
      // The facts come first in the object, so the company, department, title and manager given
      // here win over equal keys in them.
      const person = addPerson(world, {
        ...facts,
        companyId,
        department: words(...name),
        jobTitle: { id: nextId(world), name: title },
        managerId: leader?.id ?? director.id,
      });
      // Assigns only while there is no leader yet, so later colleagues do not replace the first
      // one.
      leader ??= person;
    }
  }
}

/** One account for each way in which signing in can end. */
function addSignInCases(world: World, { id: companyId }: Company, manager: Person) {
  // The keys become role names, as in addTeam. Each case sets a single account fact, so that one
  // obstacle can be tried without another getting in its way.
  const cases: Record<string, [en: string, ar: string, account: NewPerson['account']]> = {
    secondFactor: ['Badr Al-Enezi', 'بدر العنزي', { hasSecondFactor: true }],
    expiredPassword: ['Wafa Al-Harthi', 'وفاء الحارثي', { isPasswordExpired: true }],
    suspended: ['Ziad Al-Malki', 'زياد المالكي', { isSuspended: true }],
    forcedPassword: ['Amal Al-Shehri', 'أمل الشهري', { mustChangePassword: true }],
    challenged: ['Salman Al-Yami', 'سلمان اليامي', { isChallenged: true }],
    lastAttempt: ['Huda Al-Ahmadi', 'هدى الأحمدي', { attemptsLeft: 1 }],
    blockedDevice: [
      'Nasser Al-Sahli',
      'ناصر السهلي',
      { deviceBlock: 'device_used_by_another_employee' },
    ],
  };
  for (const [role, [en, ar, account = {}]] of Object.entries(cases)) {
    // The first word of the full name serves as the first name, in both languages. The fallback to
    // the whole name is there for the type, since split with a space gives at least one part.
    const firstName = words(en.split(' ')[0] ?? en, ar.split(' ')[0] ?? ar);
    const facts = { companyId, firstName, name: words(en, ar), managerId: manager.id, account };
    introduce(world, role, addPerson(world, facts));
  }
}

function addOtherCompanies(world: World, manager: Person) {
  const marjan = addCompany(world, {
    slug: 'marjan',
    region: 'oci',
    name: words('Marjan Medical Supplies', 'مرجان للمستلزمات الطبية'),
    hasShiftBreaks: false,
    // The address of the service's placeholder, instead of which the client draws a logo.
    logo: `${world.address}/pictures/company.png`,
  });
  const secondRegion = addPerson(world, {
    companyId: marjan.id,
    firstName: words('Maha', 'مها'),
    name: words('Maha Al-Sulami', 'مها السلمي'),
    gender: 'female',
    jobTitle: jobTitle(world, 'Pharmacist', 'صيدلانية'),
  });

  // Created before the company, because both the company and the people below need the same entity
  // ids.
  const entities = [
    { id: nextId(world), name: words('Safwa Holding', 'صفوة القابضة') },
    { id: nextId(world), name: words('Safwa Contracting', 'صفوة للمقاولات') },
    { id: nextId(world), name: words('Safwa Facilities', 'صفوة للمرافق') },
  ];
  const safwa = addCompany(world, {
    slug: 'safwa',
    name: words('Safwa Group', 'مجموعة صفوة'),
    hasSamlSignOn: true,
    entities,
  });
  const groupDirector = addPerson(world, {
    companyId: safwa.id,
    firstName: words('Ibrahim', 'إبراهيم'),
    name: words('Ibrahim Al-Jabri', 'إبراهيم الجابري'),
    entityId: entities[0]?.id ?? null,
    roles: ['employee', 'manager'],
    permissions: rightsOver(['myself', 'subordinates', 'own_entity']),
  });
  const groupEmployee = addPerson(world, {
    companyId: safwa.id,
    firstName: words('Jana', 'جنى'),
    name: words('Jana Al-Bishi', 'جنى البيشي'),
    gender: 'female',
    managerId: groupDirector.id,
  });
  // Reports to the director but belongs to the second entity, while the director belongs to the
  // first, so this reporting line crosses entities. This person gets no role name.
  addPerson(world, {
    companyId: safwa.id,
    firstName: words('Sultan', 'سلطان'),
    name: words('Sultan Al-Amri', 'سلطان العمري'),
    managerId: groupDirector.id,
    entityId: entities[1]?.id ?? null,
  });
  // One e-mail address with three companies: the manager also works for the group, and used to work
  // for a company that has closed.
  const closed = addCompany(world, {
    slug: 'naseem',
    name: words('Naseem Events', 'نسيم للفعاليات'),
    status: 'archived',
  });
  // Creates a new person in each of the two companies with the manager's own e-mail address and
  // phone. Sharing them is the purpose here, so they must be copied and not made up. Neither of
  // these accounts has signed in before.
  for (const { id } of [safwa, closed]) {
    const { firstName, name, email, phone } = manager;
    const account = { hasSignedInBefore: false };
    addPerson(world, { companyId: id, firstName, name, email, phone, account });
  }

  const sahab = addCompany(world, {
    slug: 'sahab',
    name: words('Sahab Technologies', 'سحاب للتقنية'),
    hasSamlSignOn: true,
    hasOnlySingleSignOn: true,
  });
  const singleSignOn = addPerson(world, {
    companyId: sahab.id,
    firstName: words('Rana', 'رنا'),
    name: words('Rana Al-Omari', 'رنا العمري'),
    gender: 'female',
  });
  // Only the people who get a role name are collected here; as in addTeam, the key is the name.
  const people = { secondRegion, groupDirector, groupEmployee, singleSignOn };
  for (const [role, person] of Object.entries(people)) introduce(world, role, person);
}
