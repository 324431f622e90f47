import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import { type RouteName, RouteNames } from './RouteNames';
import type { BottomTabsParams } from './RouteParams';

/** Screens that only exist as tabs. They are opened through the tab navigator. */
const TAB_ONLY: ReadonlySet<string> = new Set<RouteName & keyof BottomTabsParams>([
  RouteNames.HomeScreen,
  RouteNames.RequestsTabsScreen,
  RouteNames.SpendTabScreen,
  RouteNames.NewRequestScreen,
  RouteNames.TeamScreen,
  RouteNames.MoreTabScreen,
]);

/** Forms that always open as a new screen, so that an open form below keeps its input. */
const OPENED_ANEW: ReadonlySet<string> = new Set<RouteName>([
  RouteNames.RequestSubmissionScreen,
  RouteNames.DocumentRequestScreen,
]);

type NavigateOptions = {
  /** Merges the parameters into those of the open screen instead of replacing them. */
  merge?: boolean;
};

type Go<Params, Options extends unknown[] = []> = <Name extends keyof Params>(
  ...target: undefined extends Params[Name]
    ? [name: Name, params?: Params[Name], ...options: Options]
    : [name: Name, params: Params[Name], ...options: Options]
) => void;

export type Moves<Params> = {
  /**
   * If the route is open, closes the screens above it; otherwise opens it. The form of a request
   * always opens as a new screen.
   */
  navigate: Go<Params, [options?: NavigateOptions]>;
  /**
   * Opens a new screen on top, so that "Back" returns to the current one. If the current screen
   * already has this route, it gets the parameters instead.
   */
  open: Go<Params, [options?: NavigateOptions]>;
  /** Like `navigate`, but if the route isn't open, it replaces the current screen. */
  popTo: Go<Params>;
  /** Opens a new screen, even if the route is already open. */
  push: Go<Params>;
  replace: Go<Params>;
};

/** For route names that are only known at runtime. */
export type LooseMove = (name: string, params?: object, options?: NavigateOptions) => void;

function locate(name: string, params?: object): [name: string, params?: object] {
  return TAB_ONLY.has(name) ? [RouteNames.BottomTabs, { screen: name, params }] : [name, params];
}

/** Builds the navigation functions, both for screens and for code outside them. */
export function createMoves<Params>(dispatch: (action: NavigationAction) => void): Moves<Params> {
  const go = (pop: boolean, target: [string, object?], options?: NavigateOptions) =>
    dispatch(CommonActions.navigate(...target, { ...options, pop }));
  const moves: Record<keyof Moves<Params>, LooseMove> = {
    navigate: (name, params, options) => go(!OPENED_ANEW.has(name), locate(name, params), options),
    open: (name, params, options) => {
      const target = locate(name, params);
      // There is one tab navigator.
      go(target[0] === RouteNames.BottomTabs, target, options);
    },
    popTo: (name, params) => dispatch(StackActions.popTo(...locate(name, params))),
    push: (name, params) => dispatch(StackActions.push(...locate(name, params))),
    replace: (name, params) => dispatch(StackActions.replace(...locate(name, params))),
  };
  return moves as unknown as Moves<Params>;
}
