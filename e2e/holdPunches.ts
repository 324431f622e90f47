import type { Page } from '@playwright/test';
import type { JourneyWorld, Role } from './world.ts';

/**
 * The client gets each day as it was at the first request, as if the service took long to process
 * punches. Returns a function that ends this.
 */
export async function holdPunches(
  page: Page,
  world: JourneyWorld,
  role: Role = 'employee',
): Promise<() => void> {
  const days = new Map<string, Promise<object>>();
  let isHeld = true;
  await page.route('**/employee_punch_restriction?*', async (route) => {
    if (!isHeld) return route.continue();
    const { pathname, searchParams } = new URL(route.request().url());
    const date = searchParams.get('date') ?? '';
    const path = pathname.replace(/^\/(aws|oci)/, '');
    const question = `date=${date}&template=public&device_identifier=1`;
    const day = days.get(date) ?? world.ask<object>(role, `${path}?${question}`);
    days.set(date, day);
    return route.fulfill({ json: { data: await day } });
  });
  return () => {
    isHeld = false;
  };
}
