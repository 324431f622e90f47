/**
 * The layers, from the bottom up. A folder may import the rows before its own, but not its
 * neighbours in the same row.
 */
const ROWS = [
  ['utils', 'platform', 'i18n'],
  ['core'],
  ['data'],
  ['design-system'],
  ['components'],
  ['requests'],
  ['screens', 'firstGeneration'],
  ['navigation'],
  ['app'],
  ['gallery'],
];

/** Imports that are allowed or forbidden regardless of the rows. */
const EXCEPTIONS: readonly { from: RegExp; to: RegExp; isAllowed: boolean }[] = [
  // The three folders of the bottom row need each other.
  { from: /^(utils|platform|i18n)\//, to: /^(utils|platform|i18n)\//, isAllowed: true },
  // Parts of the first generation that belong to the navigation and to the gallery.
  { from: /^firstGeneration\/(start|tabs)\//, to: /^navigation\//, isAllowed: true },
  { from: /^firstGeneration\/gallery\//, to: /^gallery\//, isAllowed: true },
  // Only navigation knows that there are two generations.
  { from: /^app\//, to: /^firstGeneration\//, isAllowed: false },
];

const findRow = (file: string) => ROWS.findIndex((row) => row.includes(file.split('/')[0] ?? ''));

/**
 * The folder within which files may import each other: a family of screens, or else the top folder.
 */
const getFolder = (file: string) => /^screens\/(?:App\/)?[^/]+|^[^/]+/.exec(file)?.[0];

/** Whether one file may import another. Both paths are relative to `src`. */
export function mayImport(file: string, imported: string): boolean {
  if (getFolder(file) === getFolder(imported)) return true;
  const exception = EXCEPTIONS.find(({ from, to }) => from.test(file) && to.test(imported));
  return exception?.isAllowed ?? findRow(imported) < findRow(file);
}
