import type { ComponentType } from 'react';

type Files = { (file: string): Record<string, ComponentType>; keys: () => string[] };
export type Bundler = { context: (folder: string, isDeep: boolean, files: RegExp) => Files };

export const toSections = (files: Files): Record<string, ComponentType> =>
  Object.fromEntries(
    files
      .keys()
      .flatMap((file) => Object.entries(files(file)))
      .map(([name, Section]) => [name.replace('Section', ''), Section]),
  );

/** Every file of the folder is a section, so that components join without a list. */
export const sections = toSections(
  (require as unknown as Bundler).context('./sections', false, /Section\.tsx$/),
);
