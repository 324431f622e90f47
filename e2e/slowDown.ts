import type { Page } from '@playwright/test';

/** Lets the service's answers come late, and each kind at another time: the order tells. */
export const slowDown = (page: Page) =>
  page.route(/\/(aws|oci)\//, async (route) => {
    const path = new URL(route.request().url()).pathname;
    const place = [...path].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % 3;
    await new Promise((resolve) => setTimeout(resolve, 550 + place * 300));
    // The page may have gone meanwhile.
    await route.continue().catch(() => {});
  });
