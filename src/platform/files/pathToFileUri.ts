/** The address of a file, in which a name may hold any character. */
export const pathToFileUri = (path: string): string =>
  `file:///${path
    .replace(/^file:\/\//, '')
    .split('/')
    .filter(Boolean)
    .map(encodeURIComponent)
    .join('/')}`;
