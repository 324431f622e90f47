import type { ComponentType } from 'react';

type Context = { (file: string): Record<string, ComponentType>; keys: () => string[] };
type Bundler = { context: (folder: string, isDeep: boolean, files: RegExp) => Context };

/** Every file of the folder is a section, so that components join without a list. */
const files = (require as unknown as Bundler).context('./sections', false, /Section\.tsx$/);

export const sections: Record<string, ComponentType> = Object.fromEntries(
  files
    .keys()
    .flatMap((file) => Object.entries(files(file)))
    .map(([name, Section]) => [name.replace('Section', ''), Section]),
);
