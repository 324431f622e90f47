import { readFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { SPLASH_LOGOS } from '../../src/app/splash/logos.ts';
import { findBrowser } from '../findBrowser.ts';

/**
 * Draws the pictures of the phone's package from the browser's icon and the splash's logo:
 * `node scripts/icons/draw.ts`, after one of the two has changed.
 */
const icon = readFileSync('public/icon.svg', 'utf8');
const mark = icon.replace(/<rect[^>]*>/, '');
const inWhite = mark.replaceAll(/stroke="#\w+"/g, 'stroke="#fff"');
const crop = (drawing: string, viewBox: string) =>
  drawing.replace(/viewBox="[^"]*"/, `viewBox="${viewBox}"`);

/**
 * The drawing takes the inner two thirds of a layer: launchers cut off the rest in a shape of their
 * own.
 */
const LAYER = '-24 -24 144 144';

const PICTURES = {
  icon: { drawing: icon.replace(/ rx="\d+"/, ''), size: 1024 },
  foreground: { drawing: crop(mark, LAYER), size: 1024 },
  monochrome: { drawing: crop(inWhite, LAYER), size: 1024 },
  notification: { drawing: crop(inWhite, '16 16 64 64'), size: 96 },
  splash: { drawing: SPLASH_LOGOS.default, size: 600 },
};

const browser = await chromium.launch({ executablePath: findBrowser() });
for (const [name, { drawing, size }] of Object.entries(PICTURES)) {
  const page = await browser.newPage({ viewport: { width: size, height: size } });
  await page.setContent(`<style>body{margin:0}svg{width:100vw;height:100vh}</style>${drawing}`);
  await page.screenshot({ path: `src/assets/icons/${name}.png`, omitBackground: true });
  await page.close();
}
await browser.close();
