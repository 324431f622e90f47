import { CommonActions, type NavigationState } from '@react-navigation/native';
import { endForms } from './openForms';
import type { RouteName } from './RouteNames';
import type { AppNavigation } from './useAppNavigation';

export type RecordScreens = {
  names: readonly RouteName[];
  /** The route parameter that holds the record's id. */
  param: string;
  id: number | string;
};

/** Whether a route shows the record. */
export const isOfRecord =
  ({ names, param, id }: RecordScreens) =>
  ({ name, params }: NavigationState['routes'][number]): boolean =>
    names.some((one) => one === name) &&
    String((params as Record<string, unknown> | undefined)?.[param]) === String(id);

/**
 * Closes all screens of a record that was deleted or is done with, wherever they are in the stack:
 * "Back" would lead to an error message, or to the same message once more. What was entered in them
 * is given up.
 */
export function closeScreens(
  navigation: Pick<AppNavigation, 'dispatch' | 'getState'>,
  record: RecordScreens,
): void {
  const isDone = isOfRecord(record);
  const { routes } = navigation.getState();
  for (const route of routes) if (isDone(route)) endForms(route.key);
  navigation.dispatch((state) => {
    const others = state.routes.filter((route) => !isDone(route));
    return CommonActions.reset({ ...state, routes: others, index: others.length - 1 });
  });
}
