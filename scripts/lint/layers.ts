/** From the bottom up: what stands in a row imports the rows before it, and nothing of its own row. */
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

/** What a folder may import besides, or may not although it stands below. */
const EXCEPTIONS: readonly { from: RegExp; to: RegExp; isAllowed: boolean }[] = [
  // The bottom row holds three small folders that need each other.
  { from: /^(utils|platform|i18n)\//, to: /^(utils|platform|i18n)\//, isAllowed: true },
  // The first generation's part of the navigation, and of the gallery.
  { from: /^firstGeneration\/(start|tabs)\//, to: /^navigation\//, isAllowed: true },
  { from: /^firstGeneration\/gallery\//, to: /^gallery\//, isAllowed: true },
  // Only navigation knows that there are two generations.
  { from: /^app\//, to: /^firstGeneration\//, isAllowed: false },
];

const findRow = (file: string) => ROWS.findIndex((row) => row.includes(file.split('/')[0] ?? ''));

/** A family of screens is a folder of its own; everything else is known by its top folder. */
const getFolder = (file: string) => /^screens\/(?:App\/)?[^/]+|^[^/]+/.exec(file)?.[0];

/** Whether one file of `src` may import another. Both are named from there. */
export function mayImport(file: string, imported: string): boolean {
  if (getFolder(file) === getFolder(imported)) return true;
  const exception = EXCEPTIONS.find(({ from, to }) => from.test(file) && to.test(imported));
  return exception?.isAllowed ?? findRow(imported) < findRow(file);
}
