/*
 * Opens a role's screens one after another, in English and in Arabic, and fails if one of them
 * shows a fault or the page logs an error. Each visitor is crossed with both languages, and each
 * pair becomes a test. Within a test, a screen is opened, left to settle, searched for faults and
 * photographed. The faults gather in a list that is compared with an empty one at the end, after
 * the pictures have been put on a contact sheet.
 */
import { mkdir } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import {
  firstGenerationOpenings,
  firstGenerationRequestOpenings,
} from './firstGeneration/firstGenerationOpenings.ts';
import { followCalls } from './followCalls.ts';
import { getShare, NEW_HIRE_OPENINGS, type Opening } from './openings.ts';
import { openScreen, start } from './openScreen.ts';
import { expect, type JourneyWorld, type Role, test } from './world.ts';

const RESULTS = 'test-results/screens';
/**
 * A key has a small letter or an underscore right after the dot, as in "status.in_review". Prose
 * such as "Unknown status. Try again" has a space there and doesn't match.
 */
const KEY =
  /\b(?:label|action|status|communication|placeholder|empty_state|spend|module|home)\.[a-z_]/;

/**
 * One set of screens to visit. The sheet begins the name of the picture file, so it must differ
 * between visitors, or their tests would overwrite each other's pictures. A look does more than
 * word the test's title: it also makes the test call showFirstGeneration.
 */
type Visitor = {
  role: Role;
  getOpenings: (world: JourneyWorld) => Promise<Opening[]>;
  sheet: string;
  look?: string;
  share?: string;
};

/**
 * Makes 6 visitors, and so 12 tests with both languages. The manager's screens are split into
 * three shares, each with a time limit of its own; share 2 in Arabic is drawn to 2-ar.png.
 */
const VISITORS: readonly Visitor[] = [
  ...[1, 2, 3].map((share) => ({
    role: 'manager' as const,
    getOpenings: getShare(share, 3),
    sheet: `${share}-`,
    share: ` (${share} of 3)`,
  })),
  {
    role: 'manager',
    getOpenings: firstGenerationOpenings,
    sheet: 'firstGeneration-',
    look: 'first-generation ',
  },
  { role: 'newHire', getOpenings: async () => NEW_HIRE_OPENINGS, sheet: 'newHire-' },
  {
    role: 'administrator',
    getOpenings: firstGenerationRequestOpenings,
    sheet: 'firstGenerationRequests-',
    look: 'first-generation request ',
  },
];

/**
 * Finds Arabic texts that begin with a Latin word. A browser lays them out from left to right,
 * which puts their parts in the wrong order.
 */
const findTurnedTexts = (page: Page) =>
  page.locator('[dir=auto]').evaluateAll((texts) =>
    texts
      .filter((text) => text.getClientRects().length > 0 && /[ء-ي]/.test(text.textContent ?? ''))
      .filter((text) => getComputedStyle(text).direction === 'ltr')
      .map((text) => `reads from left to right: "${text.textContent}"`),
  );

/** Finds texts that overlap, such as a long value that covers its label. */
const findCoveredTexts = (page: Page) =>
  page.locator('[dir=auto]').evaluateAll((texts) => {
    // Gives the element itself or its nearest ancestor that scrolls vertically, or null. Texts are
    // compared only within the same scroller, since scrolled content may pass beneath what stands
    // outside it.
    const getScroller = (element: Element | null): Element | null =>
      element && !/auto|scroll/.test(getComputedStyle(element).overflowY)
        ? getScroller(element.parentElement)
        : element;
    const seen = texts.flatMap((text) => {
      const words = document.createRange();
      // A range measures the words as they are drawn, while the element's box can be wider or
      // narrower than they are.
      words.selectNodeContents(text);
      const [drawn, room] = [words.getBoundingClientRect(), text.getBoundingClientRect()];
      // Leaves out the part of the text that is cut off.
      const [left, right] = [Math.max(drawn.left, room.left), Math.min(drawn.right, room.right)];
      const [x, y] = [(left + right) / 2, (drawn.top + drawn.bottom) / 2];
      // The list includes elements beneath the topmost one, so a covered text still counts as
      // shown. A point outside the viewport gives an empty list, which drops the text.
      const isShown = document.elementsFromPoint(x, y).includes(text);
      return isShown && /[\p{L}\d]/u.test(text.textContent ?? '')
        ? [{ text, left, right, top: drawn.top, bottom: drawn.bottom, scroller: getScroller(text) }]
        : [];
    });
    return seen.flatMap((one, index) =>
      seen
        .slice(index + 1)
        .filter(
          (other) =>
            other.scroller === one.scroller &&
            !one.text.contains(other.text) &&
            Math.min(one.right, other.right) - Math.max(one.left, other.left) > 4 &&
            // Lines of large digits are higher than the digits and may overlap a little.
            Math.min(one.bottom, other.bottom) - Math.max(one.top, other.top) >
              0.7 * Math.min(one.bottom - one.top, other.bottom - other.top),
        )
        .map((other) => `writes "${other.text.textContent}" over "${one.text.textContent}"`),
    );
  });

/**
 * Finds missing translations and values, pictures without a name, faulty layout of texts, and
 * content wider than the phone.
 */
async function findFaults(page: Page): Promise<string[]> {
  const text = await page.locator('body').innerText();
  const raw = text.match(KEY);
  // Counts pictures whose whole name is the general word for an avatar, in either language. A name
  // with anything more in it doesn't match.
  const nobody = await page.getByRole('img', { name: /^(Avatar|صورة شخصية)$/ }).count();
  const widest = await page.evaluate(() => document.documentElement.scrollWidth - innerWidth);
  return [
    ...(raw ? [`shows the key "${text.slice(raw.index, (raw.index ?? 0) + 60)}"`] : []),
    ...(/\bundefined\b|\bNaN\b|\[object /.test(text) ? ['shows a value that is none'] : []),
    ...(nobody > 0 ? ["reads a drawing to the blind as somebody's picture"] : []),
    ...(await findTurnedTexts(page)),
    ...(await findCoveredTexts(page)),
    ...(widest > 0 ? [`is ${widest} points too wide`] : []),
  ];
}

const VISITS = VISITORS.flatMap((visitor) => [
  { ...visitor, locale: 'en' as const },
  { ...visitor, locale: 'ar' as const },
]);

for (const { role, getOpenings, sheet, look = '', share = '', locale } of VISITS) {
  test(`every ${look}screen of a ${role}${share} opens in ${locale}`, async ({ page, world }) => {
    test.setTimeout(120_000);
    const consoleErrors: string[] = [];
    // Listens before signing in, so that errors from the first load count too.
    page.on('console', (line) => {
      // The client requests salary data even if the viewer may not see them, and the browser logs
      // the refusal.
      if (line.location().url.includes('profile_tab=salary_and_financial')) return;
      if (line.type() === 'error') consoleErrors.push(line.text());
    });
    const isQuiet = followCalls(page, 400);
    await mkdir(RESULTS, { recursive: true });
    await world.signIn(page, role, locale);
    if (look) await world.showFirstGeneration(page);
    await start(page);

    // Faults are collected instead of thrown, so one bad screen doesn't keep the rest from being
    // checked.
    const faults: string[] = [];
    const pictures: { title: string; picture: string }[] = [];
    for (const { route, params } of await getOpenings(world)) {
      await openScreen(page, route, params);
      await isQuiet();
      faults.push(...(await findFaults(page)).map((fault) => `${route} ${fault}`));
      const picture = await page.screenshot({ type: 'jpeg', quality: 70, animations: 'disabled' });
      pictures.push({ title: route, picture: picture.toString('base64') });
    }

    // Must come before the expectation, so that a failing run leaves its pictures as well.
    await drawContactSheet(page, pictures, `${RESULTS}/${sheet}${locale}.png`);
    expect([...faults, ...consoleErrors]).toEqual([]);
  });
}

/** Puts the screenshots on one picture, for people to look through. */
async function drawContactSheet(
  page: Page,
  pictures: { title: string; picture: string }[],
  path: string,
) {
  // A page of its own keeps the sheet's console lines out of the test's list of errors. Six
  // figures fit in a row: 6 × 250 plus 5 gaps of 16 make 1580.
  const sheet = await page.context().newPage();
  await sheet.setViewportSize({ width: 1600, height: 900 });
  await sheet.setContent(
    `<body style="font:14px sans-serif;display:flex;flex-wrap:wrap;gap:16px;background:#ddd">${pictures
      .map(
        ({ title, picture }) =>
          `<figure style="margin:0;width:250px">${title}<img width="250" src="data:image/jpeg;base64,${picture}"></figure>`,
      )
      .join('')}</body>`,
  );
  await sheet.screenshot({ path, fullPage: true });
  await sheet.close();
}
