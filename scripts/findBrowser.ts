import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const NAMES = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'];

/** Without one on PATH the test runner takes the browser that it downloaded itself. */
export function findBrowser(): string | undefined {
  const folders: string[] = (process.env.PATH ?? '').split(delimiter);
  const found = NAMES.flatMap((name) => folders.map((folder) => join(folder, name)));
  return process.env.CHROMIUM ?? found.find((path) => existsSync(path));
}
