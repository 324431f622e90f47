import { isOfRecord, type RecordScreens } from './closeScreens';
import type { AppNavigation } from './useAppNavigation';

/**
 * Whether the screen below the current one shows the record. A link to it can then go back: screens
 * that link to each other would otherwise pile up, and "Back" would lead through all of them.
 */
export function isRightBelow(
  navigation: Pick<AppNavigation, 'getState'>,
  record: RecordScreens,
): boolean {
  const below = navigation.getState().routes.at(-2);
  return below !== undefined && isOfRecord(record)(below);
}
