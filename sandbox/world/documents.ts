/*
 * Keeps a folder of papers and facts for each person, plus one handbook per company, all held in
 * the state of a world. Uploads go through `addPaper`, which files the paper under its category
 * and merges the details that came with it. The reading functions filter the same folder by
 * category and turn stored files into links. Both sides reach the folder through `folderOf`, which
 * fills it on first use, so reading and uploading can happen in either order.
 */
import { fileUrl, type StoredFile, storeDataUri, storeFile } from './files.ts';
import { makePdf } from './pdf.ts';
import { companyOf, type Person } from './people.ts';
import { EMPLOYMENT_FILE_TYPES } from './profiles/directory.ts';
import { notFound } from './Refusal.ts';
import { nextId, type World, worldState } from './World.ts';
import { type Words, type Written, words } from './words.ts';

export const IDENTITY_CATEGORIES = [
  { id: 'id_iqama', name: words('ID/Iqama', 'الهوية/الإقامة') },
  { id: 'passport', name: words('Passport', 'جواز السفر') },
] as const;

/** Categories of a person's documents. `other` covers the company's own file types. */
export const CATEGORIES = ['id_iqama', 'passport', 'address', 'other'] as const;
export type Category = (typeof CATEGORIES)[number];

export const findFileType = (id: number) =>
  EMPLOYMENT_FILE_TYPES.find((type) => type.id === id) ?? notFound();

/**
 * The category decides first, and the file type id counts only for `other`. A null id is looked up
 * as 0, which ends in `notFound` unless the directory has a type 0.
 */
export function nameDocument(category: Category, fileTypeId: number | null): Words {
  if (category === 'address') return words('Proof of address', 'إثبات العنوان');
  const identity = IDENTITY_CATEGORIES.find(({ id }) => id === category);
  return identity?.name ?? findFileType(fileTypeId ?? 0).name_i18n;
}

/**
 * `fileTypeId` is null for identity and address papers, whose name follows from the category
 * alone.
 */
type Paper = { id: number; category: Category; fileTypeId: number | null; files: StoredFile[] };

/**
 * The facts belong to the folder and not to a single paper, so replacing a paper doesn't remove
 * what an earlier one contributed.
 */
type Folder = {
  papers: Paper[];
  /** Details from the papers, such as numbers and dates, under the service's field names. */
  facts: Record<string, Written>;
};

const getFolders = worldState(() => new Map<number, Folder>());

/** The type of files that were uploaded without one. */
const NO_TYPE = 'binary/octet-stream';

/**
 * `type` is only the label stored with the file; the content is a PDF whatever it says. That is
 * how the starter degree gets a PDF name with a generic type.
 */
const scan = (world: World, title: string, { name }: Person, type = 'application/pdf') =>
  storeFile(world, `${title}.pdf`, type, makePdf([title, name.en]));

/** Everybody begins with an identity card, a degree and nothing else. */
function folderOf(world: World, person: Person): Folder {
  const folders = getFolders(world);
  const known = folders.get(person.id);
  if (known) return known;
  const made: Folder = {
    papers: [
      {
        id: nextId(world),
        category: 'id_iqama',
        fileTypeId: null,
        files: [scan(world, 'Identity card', person)],
      },
      {
        id: nextId(world),
        category: 'other',
        fileTypeId: 1,
        files: [scan(world, 'Degree', person, NO_TYPE)],
      },
    ],
    facts: { passport_number: 'P7654321', passport_issue_date: '2022-05-14' },
  };
  // The folder must be remembered before it is handed out, because `addPaper` changes the returned
  // object in place. Without this, each call would build a new folder with new ids and lose the
  // uploads.
  folders.set(person.id, made);
  return made;
}

type NewPaper = Omit<Paper, 'id'> & { facts: Record<string, Written> };

/** Identity and address have one paper each; a new one takes the place of the old one. */
export function addPaper(world: World, person: Person, { facts, ...paper }: NewPaper) {
  const folder = folderOf(world, person);
  const isSingle = paper.category !== 'other';
  // Papers of category `other` pile up, while a second passport pushes out the first. The
  // replacement gets a new id, so the id of the old paper no longer leads anywhere in the folder.
  if (isSingle) folder.papers = folder.papers.filter(({ category }) => category !== paper.category);
  folder.papers.push({ id: nextId(world), ...paper });
  // Only the names that were sent are overwritten. Sending just `passport_issue_date` leaves the
  // starter `passport_number` as it was.
  Object.assign(folder.facts, facts);
}

type Scan = { data: string; filename: string };

/**
 * This runs while the arguments of `addPaper` are being built, so an upload refused as empty
 * leaves the earlier paper in place.
 */
const store = (world: World, { data, filename }: Scan) => [storeDataUri(world, filename, data)];

export const fileProof = (world: World, person: Person, scan: Scan) =>
  addPaper(world, person, {
    category: 'address',
    fileTypeId: null,
    files: store(world, scan),
    facts: {},
  });

/**
 * Facts are kept as text: 42 becomes "42", and null becomes an empty string, which still
 * overwrites the earlier value.
 */
export const fileIdentity = (
  world: World,
  person: Person,
  { category, ...scan }: Scan & { category: Category },
  facts: Record<string, string | number | null>,
) =>
  addPaper(world, person, {
    category,
    fileTypeId: null,
    files: store(world, scan),
    facts: Object.fromEntries(
      Object.entries(facts).map(([name, value]) => [name, String(value ?? '')]),
    ),
  });

/** The identity papers: the details from them, and their files. */
export function identityPapers(world: World, person: Person) {
  // The facts are spread before `attachments`, so a fact of that name can't replace the list. The
  // starter passport details show up here even though no passport paper exists yet.
  const { papers, facts } = folderOf(world, person);
  return {
    ...facts,
    attachments: papers
      .filter(({ category }) => IDENTITY_CATEGORIES.some(({ id }) => id === category))
      .map(({ id, category, files }) => ({
        id,
        category,
        category_i18n: nameDocument(category, null),
        file_url: files[0] ? fileUrl(world, files[0]) : null,
      })),
  };
}

const linksOf = (world: World, files: StoredFile[]) =>
  files.map((file) => ({ id: file.id, url: fileUrl(world, file) }));

/**
 * Gives null until a proof is filed. `addPaper` keeps at most one address paper, so the first
 * match is the only one.
 */
export function addressProof(world: World, person: Person) {
  const paper = folderOf(world, person).papers.find(({ category }) => category === 'address');
  return linksOf(world, paper?.files ?? [])[0] ?? null;
}

export const employmentFiles = (world: World, person: Person) =>
  folderOf(world, person)
    .papers.filter(({ category }) => category === 'other')
    .map(({ id, fileTypeId, files }) => ({
      id,
      file_type: { name: findFileType(fileTypeId ?? 0).name_i18n },
      files: linksOf(world, files),
    }));

const getHandbooks = worldState(() => new Map<number, StoredFile>());

/** What the company shares with all its people. */
export function companyDocuments(world: World, person: Person) {
  const company = companyOf(world, person);
  const handbooks = getHandbooks(world);
  const handbook =
    handbooks.get(company.id) ??
    storeFile(world, 'Handbook.pdf', 'application/pdf', makePdf([company.name.en, 'Handbook']));
  // Storing the handbook once per company keeps its id and link the same for all colleagues and on
  // later calls. Setting a known handbook again changes nothing.
  handbooks.set(company.id, handbook);
  const name = words('Employee handbook', 'دليل الموظف');
  return [{ id: handbook.id, name, file: fileUrl(world, handbook) }];
}
