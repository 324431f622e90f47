import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import engineLacks from '../../e2e/phone/engineLacks.json' with { type: 'json' };
import { limitEngine } from './limitEngine.ts';

/**
 * Adds `limitEngine` to the page, before all other scripts, so that no library keeps a reference to
 * a removed function.
 */
export function limitPage(out: string): void {
  const file = join(out, 'index.html');
  const script = `<script>(${limitEngine})(${JSON.stringify(engineLacks)})</script>`;
  const page = readFileSync(file, 'utf8').replace('<head>', () => `<head>${script}`);
  if (!page.includes(script)) throw new Error(`${file} has no head to limit the engine in`);
  writeFileSync(file, page);
}
