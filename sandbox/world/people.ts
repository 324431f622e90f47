/*
 * Keeps the people of a world in one list and offers the ways to add, find and change them.
 * `addPerson` completes a few given facts with defaults, and the finders hand out the stored
 * objects themselves, so a change to one is seen everywhere. `introduce` copies a person's login
 * data into `world.people` under a role name. Because that is a copy, `changePeople` introduces
 * the person again after amending.
 */
import { type Amendment, amend } from './amend.ts';
import { type Company, getCompany } from './companies.ts';
import type { Day } from './days.ts';
import { Misuse, notFound } from './Refusal.ts';
import { nextId, type World, worldState } from './World.ts';
import { type Words, words } from './words.ts';

/** One scope, or several: "all", "myself", "subordinates", "group", "own_entity", "group_7", "organization_entity_3". */
type Scope = string | string[];

export type Account = {
  password: string;
  /** How often a wrong password may still be entered. */
  attemptsLeft: number;
  hasSecondFactor: boolean;
  isPasswordExpired: boolean;
  isSuspended: boolean;
  mustChangePassword: boolean;
  /** Signing in needs the answer to a challenge. */
  isChallenged: boolean;
  hasSignedInBefore: boolean;
  /** "pending_device", "device_used_by_another_employee", "create_registration_request"; null lets every device in. */
  deviceBlock: string | null;
  /** What a device block stops: the whole client, or only punching. */
  deviceBlockScope: 'app' | 'punches';
  devices: string[];
};

export type Person = {
  id: number;
  companyId: number;
  /**
   * Shown in capitals, but `findByLogin` ignores the case.
   */
  code: string;
  email: string;
  /** Nine digits that begin with 5. */
  phone: string;
  firstName: Words;
  name: Words;
  avatar: string | null;
  jobTitle: { id: number; name: Words };
  department: Words;
  gender: 'male' | 'female';
  nationality: string;
  identityNumber: string;
  dateOfBirth: Day;
  joiningDate: Day;
  /**
   * The id of another person, or null for somebody without a manager. The chain must not form a
   * circle, because `subordinatesOf` follows it without remembering whom it has met.
   */
  managerId: number | null;
  /**
   * null means no entity, and `sessionRecord` then finds no entity colleagues.
   */
  entityId: number | null;
  /** One of the company's places. */
  workplaceId: number | null;
  roles: string[];
  isSuperAdmin: boolean;
  /**
   * An empty list as the scope means that the right is held over nobody. `addPerson` fills in the
   * names that the given facts leave out.
   */
  permissions: Record<string, Scope>;
  account: Account;
  /** null: never chosen. */
  language: 'en' | 'ar' | null;
  /** null: never chosen. */
  wantsPushMessages: boolean | null;
  pushPreferences: { requests_and_tasks: boolean; updates: boolean; announcements: boolean };
  onboarding: { isActive: boolean; status: string | null; templateId: number | null };
  wageAccess: { isOffered: boolean; isRegistered: boolean };
  hidesAnnouncements: boolean;
  hasSupportChat: boolean;
};

/** Every permission that the client asks about. */
const OWN_RIGHTS: Record<string, Scope> = {
  view_reports: 'myself',
  view_claims: 'myself',
  view_salary_and_financial_information: 'myself',
  view_personal_and_organization_information: 'myself',
  manage_personal_and_organization_information: [],
  manage_other_financial_information: [],
  view_contracts_information: 'myself',
  view_loans: 'myself',
  view_leaves: 'myself',
  view_documents: 'myself',
  view_assets: 'myself',
  view_attendance: 'myself',
  manage_documents: [],
  manage_reporting_methods: [],
  manage_integrations: [],
  update_overtime_rate: [],
  send_attendance_requests_for_employees: [],
  view_employees_requests: [],
  view_employees_leave_requests: [],
  view_employees_attendance_requests: [],
};

/**
 * Gives the same scope to each right named in `OWN_RIGHTS`; a right added there is covered here
 * too.
 */
export const rightsOver = (scope: Scope): Record<string, Scope> =>
  Object.fromEntries(Object.keys(OWN_RIGHTS).map((name) => [name, scope]));

const getPeople = worldState((): Person[] => []);

/**
 * A company and the two names are required because no default exists for them. The account may be
 * given in part, since `addPerson` completes it.
 */
export type NewPerson = Pick<Person, 'companyId' | 'firstName' | 'name'> &
  Partial<Omit<Person, 'account'>> & { account?: Partial<Account> };

const PASSWORD = 'welcome123';

/**
 * The order inside the object matters. Given facts come after the plain defaults to override them,
 * while `permissions` and `account` come after the facts and are merged one level deep; otherwise
 * a partial account would replace the whole default account.
 */
export function addPerson(world: World, facts: NewPerson): Person {
  const id = nextId(world);
  // Pads to at least four digits: id 7 becomes "E0007", and ids above 9999 simply grow longer.
  const number = String(id).padStart(4, '0');
  // Turns each run of other characters into one dot, so "Jane Al-Doe" becomes "jane.al.doe". Two
  // people of one company with the same English name get the same address unless the facts give
  // another.
  const mailName = facts.name.en.toLowerCase().replace(/[^a-z]+/g, '.');
  const hasPortrait = id % 3 !== 0;
  // Defaults that must differ between people derive from the id: 7 gives the phone 510000007 and,
  // for a Saudi, the identity number 1100055433. The nationality is read from `facts`, as the
  // person does not exist yet at that point.
  const person: Person = {
    id,
    code: `E${number}`,
    email: `${mailName}@${getCompany(world, facts.companyId).slug}.example`,
    phone: `5${String(10_000_000 + id).slice(-8)}`,
    avatar: hasPortrait ? `${world.address}/pictures/people/${id}/portrait.svg` : null,
    jobTitle: { id: 1, name: words('Specialist', 'أخصائي') },
    department: words('Operations', 'العمليات'),
    gender: 'male',
    nationality: 'Saudi',
    // Seha and payroll tell citizens from residents by the first digit.
    identityNumber: `${(facts.nationality ?? 'Saudi') === 'Saudi' ? 1 : 2}${String(100_000_000 + id * 7919).slice(-9)}`,
    dateOfBirth: '1992-04-17',
    joiningDate: '2021-09-05',
    managerId: null,
    entityId: null,
    workplaceId: getCompany(world, facts.companyId).places[0]?.id ?? null,
    roles: ['employee'],
    isSuperAdmin: false,
    language: null,
    wantsPushMessages: null,
    pushPreferences: { requests_and_tasks: true, updates: true, announcements: true },
    onboarding: { isActive: false, status: null, templateId: null },
    wageAccess: { isOffered: false, isRegistered: false },
    hidesAnnouncements: false,
    hasSupportChat: true,
    ...facts,
    permissions: { ...OWN_RIGHTS, ...facts.permissions },
    account: {
      password: PASSWORD,
      attemptsLeft: 5,
      hasSecondFactor: false,
      isPasswordExpired: false,
      isSuspended: false,
      mustChangePassword: false,
      isChallenged: false,
      hasSignedInBefore: true,
      deviceBlock: null,
      deviceBlockScope: 'app',
      devices: [],
      ...facts.account,
    },
  };
  getPeople(world).push(person);
  return person;
}

/**
 * This is the stored list and no copy; `readonly` keeps callers from changing its order or length.
 */
export const listPeople = (world: World): readonly Person[] => getPeople(world);

/**
 * The person asked about is among the result, and so counts in a company's payroll.
 */
export const colleaguesOf = (world: World, { companyId }: Pick<Person, 'companyId'>) =>
  getPeople(world).filter((person) => person.companyId === companyId);

export const getPerson = (world: World, id: number): Person =>
  getPeople(world).find((person) => person.id === id) ?? notFound();

export const companyOf = (world: World, person: Person): Company =>
  getCompany(world, person.companyId);

/** Everybody below a manager, at any distance. */
export function subordinatesOf(world: World, manager: Person): Person[] {
  const direct = getPeople(world).filter(({ managerId }) => managerId === manager.id);
  // Direct reports come first, then the branch below each of them: if 1 manages 2 and 3, and 2
  // manages 4, the result is 2, 3, 4. Somebody without reports ends the recursion with an empty
  // list.
  return [...direct, ...direct.flatMap((person) => subordinatesOf(world, person))];
}

/** Finds somebody by e-mail, phone or employee code. */
export function findByLogin(world: World, login: string, company?: Company): Person[] {
  // The typed text is in lower case from here on. Codes are lowered for the comparison but e-mails
  // are not, so a stored e-mail has to be in lower case to match.
  const typed = login.trim().toLowerCase();
  // Returns a list because nothing here makes logins unique; without a company, people of every
  // company are searched.
  return getPeople(world).filter(
    (person) =>
      (!company || person.companyId === company.id) &&
      [person.email, person.phone, person.code.toLowerCase()].includes(typed),
  );
}

/** Adds somebody to the people to sign in as, under the name `role`. */
export function introduce(world: World, role: string, person: Person): Person {
  world.people[role] = {
    id: person.id,
    slug: companyOf(world, person).slug,
    login: person.email,
    password: person.account.password,
    name: person.name.en,
  };
  return person;
}

/** Changes people by the name that the scenario gives them ("employee"), or by their id. */
type PeopleChanges = Record<string, Amendment<Person>>;

export function findRole(world: World, role: string): Person {
  // A role name wins over an id. Other text is read as a number, so "12" finds person 12, while an
  // unknown word becomes NaN, equals no id and ends in `Misuse`.
  const id = world.people[role]?.id ?? Number(role);
  const person = getPeople(world).find((candidate) => candidate.id === id);
  if (!person) throw new Misuse(`Nobody is "${role}"; there are ${Object.keys(world.people)}`);
  return person;
}

/**
 * Works through the entries in order. A name that fits nobody throws, and the changes made before
 * it stay.
 */
export function changePeople(world: World, changes: PeopleChanges) {
  for (const [role, change] of Object.entries(changes)) {
    const person = findRole(world, role);
    amend(person, change, `people.${role}`);
    // Renews the copied login, password and name. A key that is an id has no entry in
    // `world.people`, so no role is created for it.
    if (world.people[role]) introduce(world, role, person);
  }
}
