// Plain JavaScript without packages, because it runs before anything is installed, on whatever
// version of Node the machine has.
import { execFileSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import process from 'node:process';

const stamp = join('node_modules', '.installed-lock');

function run(command, args) {
  execFileSync(command, args, { stdio: 'inherit' });
}

function installPackages() {
  const lock = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lock) return;
  run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
  writeFileSync(stamp, lock);
}

function isOnPath(names) {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return names.some((name) => folders.some((folder) => existsSync(join(folder, name))));
}

/**
 * The journeys need a browser: the one on PATH, or Debian's package, or the test runner's own
 * download. The headless package is preferred because it needs half the processor time, but older
 * releases of Debian lack it.
 */
function installBrowser() {
  if (process.env.CHROMIUM || isOnPath(['chromium-headless-shell'])) return;
  const isAdministrator = process.getuid?.() === 0 && isOnPath(['apt-get']);
  if (isAdministrator) run('apt-get', ['update', '-qq']);
  for (const names of [
    ['chromium-headless-shell'],
    ['chromium', 'chromium-browser', 'google-chrome'],
  ]) {
    if (isOnPath(names)) return;
    try {
      if (isAdministrator) return run('apt-get', ['install', '-y', '-qq', names[0]]);
    } catch {
      console.log(`There is no package ${names[0]} here`);
    }
  }
  run('npx', ['playwright', 'install', 'chromium']);
}

installPackages();
if (process.argv.includes('--browser')) installBrowser();
