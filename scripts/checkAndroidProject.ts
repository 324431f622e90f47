/*
 * Generates the Android project into `android`, looks in it for the texts that the client depends
 * on, and deletes it again. Each row of the table pairs a need with a file and a text. All rows
 * are checked before one error names the needs that aren't met. An `android` folder that was there
 * before is lost, whether the check passes or not.
 */
import { existsSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { systemColors } from '../src/design-system/tokens/abc/system.ts';
import { runCommand } from './runCommand.ts';

const SOURCE = 'java/com/raziziru/employee';

/**
 * What the generated Android project must contain: the reason, the file below
 * `android/app/src/main`, and the text in it.
 */
const NEEDED: [need: string, file: string, text: string][] = [
  ['writes go out once', `${SOURCE}/MainApplication.kt`, 'setUpHttpClient()'],
  ['the HTTP client is there', `${SOURCE}/HttpClient.kt`, 'fun setUpHttpClient()'],
  [
    'the list of recent apps shows no screen',
    `${SOURCE}/MainActivity.kt`,
    'setRecentsScreenshotEnabled(false)',
  ],
  ["push messages come from the company's project", '../../google-services.json', '"example"'],
  ['the build reads that project', '../../build.gradle', "'com.google.gms.google-services'"],
  ['web links open the client', 'AndroidManifest.xml', 'android:host="*.example.com"'],
  [
    "the system's splash has the colour of the client's",
    'res/values/colors.xml',
    `"splashscreen_background">${systemColors.bg.accent}<`,
  ],
  ['the launcher has an icon', 'res/mipmap-anydpi-v26/ic_launcher.xml', 'ic_launcher_foreground'],
];

function isThere(file: string, text: string): boolean {
  // Relative to the working directory, so the check must run from the repository's root.
  // `../../build.gradle` in a row leads to `android/app/build.gradle`.
  const path = join('android/app/src/main', file);
  // A file that wasn't generated counts as a need that isn't met, instead of ending the check with
  // a read error.
  return existsSync(path) && readFileSync(path, 'utf8').includes(text);
}

/**
 * Generates the Android project with example settings for Firebase and the web domain, and checks
 * it.
 */
export async function checkAndroidProject(): Promise<void> {
  const folder = mkdtempSync(join(tmpdir(), 'firebase-'));
  const GOOGLE_SERVICES_FILE = join(folder, 'google-services.json');
  // The row for `google-services.json` looks for this id with its quotes, so the two must change
  // together.
  writeFileSync(GOOGLE_SERVICES_FILE, JSON.stringify({ project_info: { project_id: 'example' } }));
  try {
    await runCommand('expo', ['prebuild', '--platform', 'android', '--no-install', '--clean'], {
      CI: '1',
      EXPO_OFFLINE: '1',
      EXPO_PUBLIC_BUILD_SETTINGS: JSON.stringify({
        GOOGLE_SERVICES_FILE,
        WEB_DOMAIN: 'example.com',
      }),
    });
    const missing = NEEDED.filter(([, file, text]) => !isThere(file, text));
    if (missing.length > 0) {
      throw new Error(`Not so in the Android project: ${missing.map(([need]) => need).join('; ')}`);
    }
  } finally {
    rmSync('android', { recursive: true, force: true });
    rmSync(folder, { recursive: true, force: true });
  }
}
