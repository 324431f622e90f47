import type {
  NavigationAction,
  ParamListBase,
  Router,
  StackNavigationState,
} from '@react-navigation/native';

type StackOf<Action extends NavigationAction> = Router<StackNavigationState<ParamListBase>, Action>;

/**
 * Changes a stack's router: an employee's screen that is open below stays there, and opens once more
 * above the current screen. By itself the library would take it from its place and move it up,
 * together with what was typed in it.
 */
export const openAbove = <Action extends NavigationAction>(
  original: StackOf<Action>,
): Partial<StackOf<Action>> => ({
  getStateForAction(state, action, options) {
    const { pop = false } = (action.payload ?? {}) as { pop?: boolean };
    if (action.type !== 'NAVIGATE' || pop) {
      return original.getStateForAction(state, action, options);
    }
    const below = state.routes.slice(0, -1);
    const current = { ...state, index: 0, routes: state.routes.slice(-1) };
    const next = original.getStateForAction(current, action, options);
    if (!next) return next;
    const routes = [...below, ...next.routes];
    return { ...next, index: routes.length - 1, routes } as typeof next;
  },
});
