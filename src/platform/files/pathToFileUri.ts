/** Encodes each part of a path, because file names may hold characters like "#" and "%". */
export const pathToFileUri = (path: string): string =>
  `file:///${path
    .replace(/^file:\/\//, '')
    .split('/')
    .filter(Boolean)
    .map(encodeURIComponent)
    .join('/')}`;
