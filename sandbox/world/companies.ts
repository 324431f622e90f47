/*
 * Keeps the companies of a world and fills in what a new one does not state. The list belongs to
 * the world, so two worlds do not share companies. Lookups return the stored objects themselves,
 * and changes are made on those, so whoever holds a company sees them.
 */
import type { CustomFields } from '../../src/data/requests/custom/CustomRequestType.ts';
import { type Amendment, amend } from './amend.ts';
import { RIYADH } from './days.ts';
import { Misuse, notFound } from './Refusal.ts';
import { nextId, type Region, type World, worldState } from './World.ts';
import { type Words, words } from './words.ts';

/** Where people may punch. */
export type Place = {
  id: number;
  name: Words;
  address: Words;
  latitude: number;
  longitude: number;
  /** Metres. */
  radius: number;
  /** Seconds ahead of UTC; null counts as UTC. */
  timezone: number | null;
};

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
  spending: {
    isEnabled: boolean;
    hasReports: boolean;
    hasClaims: boolean;
    hasAccounting: boolean;
    /** Reports are checked against the policy before they are sent for review. */
    hasPolicy: boolean;
    /** People may claim what they paid in another currency. */
    hasForeignCurrencies: boolean;
  };
  wageAccess: { state: string; isAbsherEnabled: boolean };
  /** Legal entities of a group; a company of one entity lists none. */
  entities: { id: number; name: Words }[];
  /** Groups that permissions refer to, with their members. */
  groups: Record<string, number[]>;
  places: Place[];
  /** Kinds of request that the company defined itself. */
  customKinds: { id: number; name: Words; fields: CustomFields }[];
};

/**
 * Each company gets a copy, so that changing the country of one cannot reach the others.
 */
const SAUDI_ARABIA = {
  code: 'SA',
  nameEn: 'Kingdom of Saudi Arabia',
  nameAr: 'المملكة العربية السعودية',
};

const headOffice = (id: number): Place => ({
  id,
  name: words('Head office', 'المكتب الرئيسي'),
  address: words('King Fahd Road, Al Olaya, Riyadh', 'طريق الملك فهد، العليا، الرياض'),
  latitude: 24.7136,
  longitude: 46.6753,
  radius: 100,
  timezone: RIYADH,
});

const getCompanies = worldState((): Company[] => []);

/**
 * Given facts are spread over the defaults last and replace them whole: passing `spending` means
 * passing all its fields, since nested objects are not merged.
 */
export function addCompany(
  world: World,
  facts: Pick<Company, 'slug' | 'name'> & Partial<Company>,
): Company {
  // Drawn before the object is built because the logo's address contains it. The head office draws
  // an id of its own, even when `places` is given and replaces it.
  const id = nextId(world);
  const company: Company = {
    id,
    region: 'aws',
    status: 'live',
    logo: `${world.address}/pictures/companies/${id}/logo.svg`,
    country: { ...SAUDI_ARABIA },
    currency: { code: 'SAR', name: words('SAR', 'ر.س') },
    modules: ['attendance', 'requests', 'finance', 'documents', 'announcements'],
    hasSamlSignOn: false,
    hasOnlySingleSignOn: false,
    hasShiftBreaks: true,
    hasSehaVerification: true,
    hasChatbot: true,
    spending: {
      isEnabled: true,
      hasReports: true,
      hasClaims: true,
      hasAccounting: true,
      hasPolicy: true,
      hasForeignCurrencies: true,
    },
    wageAccess: { state: 'inactive', isAbsherEnabled: false },
    entities: [],
    groups: {},
    places: [headOffice(nextId(world))],
    customKinds: [],
    ...facts,
  };
  getCompanies(world).push(company);
  return company;
}

/**
 * The live list, read-only by its type; companies added later appear in it.
 */
export const listCompanies = (world: World): readonly Company[] => getCompanies(world);

/**
 * Trims and lower-cases the slug that is asked for but not the stored one, so companies must be
 * added with a lower-case slug. Without a region, the company added first wins among those that
 * share a slug.
 */
export const findCompany = (world: World, slug: string, region?: Region): Company | undefined =>
  getCompanies(world).find(
    (company) =>
      company.slug === slug.trim().toLowerCase() && (!region || company.region === region),
  );

/**
 * For ids that are expected to exist; an unknown one ends in `notFound` instead of undefined.
 */
export function getCompany(world: World, id: number): Company {
  return getCompanies(world).find((company) => company.id === id) ?? notFound();
}

/** Changes companies by their slug. */
type CompanyChanges = Record<string, Amendment<Company>>;

export function changeCompanies(world: World, changes: CompanyChanges) {
  for (const [slug, change] of Object.entries(changes)) {
    // No region is passed, so of several companies with this slug the first one is changed. An
    // unknown slug is reported as misuse rather than skipped.
    const company = findCompany(world, slug);
    if (!company) throw new Misuse(`No company "${slug}"`);
    amend(company, change, `companies.${slug}`);
  }
}
