import { CommonActions, type NavigationState } from '@react-navigation/native';
import { endForms } from './openForms';
import type { RouteName } from './RouteNames';
import type { AppNavigation } from './useAppNavigation';

type Deleted = {
  names: readonly RouteName[];
  /** The route parameter that holds the record's id. */
  param: string;
  id: number | string;
};

/**
 * Closes all screens of a record that was deleted, wherever they are in the stack: "Back" would lead
 * to an error message. What was entered in them is given up.
 */
export function closeScreens(
  navigation: Pick<AppNavigation, 'dispatch' | 'getState'>,
  { names, param, id }: Deleted,
): void {
  const isOfRecord = ({ name, params }: NavigationState['routes'][number]) =>
    names.some((one) => one === name) &&
    String((params as Record<string, unknown> | undefined)?.[param]) === String(id);
  const { routes } = navigation.getState();
  for (const route of routes) if (isOfRecord(route)) endForms(route.key);
  navigation.dispatch((state) => {
    const others = state.routes.filter((route) => !isOfRecord(route));
    return CommonActions.reset({ ...state, routes: others, index: others.length - 1 });
  });
}
