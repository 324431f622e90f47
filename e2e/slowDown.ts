import type { Page } from '@playwright/test';

/**
 * Delays the service's responses. The delay depends on the path, so that they arrive in another
 * order.
 */
export const slowDown = (page: Page) =>
  page.route(/\/(aws|oci)\//, async (route) => {
    const path = new URL(route.request().url()).pathname;
    const place = [...path].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % 3;
    await new Promise((resolve) => setTimeout(resolve, 550 + place * 300));
    // The page may have been closed meanwhile.
    await route.continue().catch(() => {});
  });
