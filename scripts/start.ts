/*
 * Starts the local service with a client and prints how to sign in. With `--dev` the client comes
 * from a bundler in a child process, otherwise from a built folder, which is rebuilt first if
 * stale. The client is prepared before the service starts, because the service needs its folder or
 * address.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { createServer } from 'node:net';
import type { ClientFiles } from '../sandbox/service/clientFiles.ts';
import { type RunningService, startService } from '../sandbox/startService.ts';
import { build } from './build.ts';
import { copyPdfReader } from './copyPdfReader.ts';
import { isStale } from './isStale.ts';

const FOLDER = 'dist/web';
/** The people whose sign-in is printed. `sandbox/README.md` lists the others. */
const GUESTS = { employee: 'an employee', manager: 'her manager', administrator: 'HR, may do all' };

/**
 * Listens briefly on the port, and reports it free only after the probe has closed, so that the
 * caller can take it at once.
 */
function isFree(port: number): Promise<boolean> {
  return new Promise((resolve) => {
    const probe = createServer()
      .once('error', () => resolve(false))
      .listen(port, '127.0.0.1', () => probe.close(() => resolve(true)));
  });
}

async function findPort(first: number): Promise<number> {
  // Tries at most 100 ports in order, so from 8081 the last is 8180.
  for (let port = first; port < first + 100; port += 1) if (await isFree(port)) return port;
  throw new Error(`No free port from ${first} on`);
}

async function prepareClient(): Promise<ClientFiles> {
  if (isStale(FOLDER)) {
    console.log('Building the client, about 20 seconds …');
    await build('web', { out: FOLDER });
  }
  return { folder: FOLDER };
}

/** Starts the bundler, which reloads the page when a file changes. */
async function startBundler(): Promise<ClientFiles> {
  copyPdfReader();
  const port = await findPort(8081);
  const bundler: ChildProcess = spawn('expo', ['start', '--offline', '--port', String(port)], {
    stdio: ['ignore', 'inherit', 'inherit'],
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', BROWSER: 'none' },
  });
  // If a signal ended the bundler, its code is null and this process exits with 1.
  bundler.on('exit', (code) => process.exit(code ?? 1));
  process.on('exit', () => bundler.kill());
  // A signal's default action would end Node without the `exit` event, and the bundler would keep
  // running.
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit(0));
  return { bundler: `http://localhost:${port}` };
}

function printWelcome({ address, people }: RunningService) {
  const guests = Object.entries(GUESTS).flatMap(([role, who]) => {
    const person = people[role];
    return person ? [`  ${person.login.padEnd(36)} ${person.password}   ${who}`] : [];
  });
  console.log(`\nOpen ${address} and sign in to the company "${people.employee?.slug}" as\n`);
  console.log(`${guests.join('\n')}

The employee punches at the head office in Riyadh (24.7136, 46.6753), her manager anywhere.
Ctrl+C ends it. sandbox/README.md tells what else it can do.`);
}

const client = process.argv.includes('--dev') ? await startBundler() : await prepareClient();
/**
 * A port given in `PORT` is not probed first.
 */
const port = process.env.PORT ? Number(process.env.PORT) : await findPort(4000);
printWelcome(await startService(client, port, process.env.HOST));
