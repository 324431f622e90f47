import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import { type RouteName, RouteNames } from './RouteNames';
import type { BottomTabsParams } from './RouteParams';

/** Tabs that no stack registers too: from anywhere they are reached through the tab navigator. */
const TAB_ONLY: ReadonlySet<string> = new Set<RouteName & keyof BottomTabsParams>([
  RouteNames.HomeScreen,
  RouteNames.RequestsTabsScreen,
  RouteNames.SpendTabScreen,
  RouteNames.NewRequestScreen,
  RouteNames.TeamScreen,
  RouteNames.MoreTabScreen,
]);

/** Each request has a form of its own: one that is open below keeps what was typed in it. */
const OPENED_ANEW: ReadonlySet<string> = new Set<RouteName>([
  RouteNames.RequestSubmissionScreen,
  RouteNames.DocumentRequestScreen,
]);

type NavigateOptions = {
  /** Lays the parameters over those of the open screen instead of replacing them. */
  merge?: boolean;
};

type Go<Params, Options extends unknown[] = []> = <Name extends keyof Params>(
  ...target: undefined extends Params[Name]
    ? [name: Name, params?: Params[Name], ...options: Options]
    : [name: Name, params: Params[Name], ...options: Options]
) => void;

export type Moves<Params> = {
  /**
   * Returns to the screen of that route when one is open, closing those above it; else opens it.
   * The form of a request is always opened.
   */
  navigate: Go<Params, [options?: NavigateOptions]>;
  /**
   * Opens above all that is open, so that "Back" leads there; only the screen on show takes the
   * parameters itself when it is of that route.
   */
  open: Go<Params, [options?: NavigateOptions]>;
  /** Returns like `navigate`, but a route that isn't open takes the current screen's place. */
  popTo: Go<Params>;
  /** Opens one more screen, also of a route that is open already. */
  push: Go<Params>;
  replace: Go<Params>;
};

/** For routes that are known only while the client runs. */
export type LooseMove = (name: string, params?: object, options?: NavigateOptions) => void;

function locate(name: string, params?: object): [name: string, params?: object] {
  return TAB_ONLY.has(name) ? [RouteNames.BottomTabs, { screen: name, params }] : [name, params];
}

/** The one place that decides how a move is done, for screens and for code outside them. */
export function createMoves<Params>(dispatch: (action: NavigationAction) => void): Moves<Params> {
  const go = (pop: boolean, target: [string, object?], options?: NavigateOptions) =>
    dispatch(CommonActions.navigate(...target, { ...options, pop }));
  const moves: Record<keyof Moves<Params>, LooseMove> = {
    navigate: (name, params, options) => go(!OPENED_ANEW.has(name), locate(name, params), options),
    open: (name, params, options) => go(false, locate(name, params), options),
    popTo: (name, params) => dispatch(StackActions.popTo(...locate(name, params))),
    push: (name, params) => dispatch(StackActions.push(...locate(name, params))),
    replace: (name, params) => dispatch(StackActions.replace(...locate(name, params))),
  };
  return moves as unknown as Moves<Params>;
}
