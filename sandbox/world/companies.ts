import { type Amendment, amend } from './amend.ts';
import { Misuse, notFound } from './Refusal.ts';
import { nextId, type Region, type World, worldState } from './World.ts';
import { type Words, words } from './words.ts';

export type Company = {
  id: number;
  slug: string;
  region: Region;
  name: Words;
  /** "live" companies can be signed in to. */
  status: string;
  logo: string | null;
  country: { code: string; nameEn: string; nameAr: string };
  currency: { code: string; name: Words };
  modules: string[];
  hasSamlSignOn: boolean;
  hasOnlySingleSignOn: boolean;
  hasShiftBreaks: boolean;
  hasSehaVerification: boolean;
  hasChatbot: boolean;
  spending: { isEnabled: boolean; hasReports: boolean; hasClaims: boolean; hasAccounting: boolean };
  wageAccess: { state: string; isAbsherEnabled: boolean };
  /** Legal entities of a group; a company of one entity lists none. */
  entities: { id: number; name: Words }[];
  /** Groups that permissions refer to, with their members. */
  groups: Record<string, number[]>;
};

const SAUDI_ARABIA = {
  code: 'SA',
  nameEn: 'Kingdom of Saudi Arabia',
  nameAr: 'المملكة العربية السعودية',
};

const getCompanies = worldState((): Company[] => []);

export function addCompany(
  world: World,
  facts: Pick<Company, 'slug' | 'name'> & Partial<Company>,
): Company {
  const company: Company = {
    id: nextId(world),
    region: 'aws',
    status: 'live',
    logo: null,
    country: SAUDI_ARABIA,
    currency: { code: 'SAR', name: words('SAR', 'ر.س') },
    modules: ['attendance', 'requests', 'finance', 'documents', 'announcements'],
    hasSamlSignOn: false,
    hasOnlySingleSignOn: false,
    hasShiftBreaks: true,
    hasSehaVerification: true,
    hasChatbot: true,
    spending: { isEnabled: true, hasReports: true, hasClaims: true, hasAccounting: false },
    wageAccess: { state: 'inactive', isAbsherEnabled: false },
    entities: [],
    groups: {},
    ...facts,
  };
  getCompanies(world).push(company);
  return company;
}

export const listCompanies = (world: World): readonly Company[] => getCompanies(world);

export const findCompany = (world: World, slug: string, region?: Region): Company | undefined =>
  getCompanies(world).find(
    (company) =>
      company.slug === slug.trim().toLowerCase() && (!region || company.region === region),
  );

export function getCompany(world: World, id: number): Company {
  return getCompanies(world).find((company) => company.id === id) ?? notFound();
}

/** Changes companies by their slug. */
export type CompanyChanges = Record<string, Amendment<Company>>;

export function changeCompanies(world: World, changes: CompanyChanges) {
  for (const [slug, change] of Object.entries(changes)) {
    const company = findCompany(world, slug);
    if (!company) throw new Misuse(`No company "${slug}"`);
    amend(company, change, `companies.${slug}`);
  }
}
