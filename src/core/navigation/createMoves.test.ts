/*
 * Runs the moves from `createMoves` against a real stack router that `openAbove` has changed, so
 * the tests cover the navigation action and the router's answer to it together. `startStack` holds
 * the state in a closure: a move dispatches an action, the router computes the next state, and
 * `open` and `top` read the result. A new stack starts with `BottomTabs` alone, the first of the
 * route names.
 */
import { type NavigationAction, StackRouter } from '@react-navigation/native';
import { expect, test } from 'vitest';
import { createMoves } from './createMoves';
import { openAbove } from './openAbove';
import type { RouteParams } from './RouteParams';

const routeNames = [
  'BottomTabs',
  'PersonalScreen',
  'RequestSubmissionScreen',
  'RequestsV2DetailsScreen',
  'SignInScreen',
  'ResetPassOtpScreen',
];
const options = {
  routeNames,
  routeParamList: {},
  routeGetIdList: {
    // Tells the screens of two employees apart: without an id, opening employee 2 from employee 1
    // would only change the parameters of the current screen.
    PersonalScreen: ({ params }: { params?: { user?: { id?: number } } }) =>
      String(params?.user?.id),
  },
};

/** Runs the moves on the navigation library's own stack router. */
function startStack() {
  const original = StackRouter({});
  // The spread order matters: the changed `getStateForAction` has to replace the library's own,
  // which it still calls.
  const router = { ...original, ...openAbove(original) };
  let state = router.getInitialState(options);
  const moves = createMoves<RouteParams>((action: NavigationAction) => {
    const next = router.getStateForAction(state, action as never, options);
    // The router may return a partial state, so it is completed before the next action uses it.
    // For an action it can't handle it returns null, and the stack stays as it is.
    if (next) state = router.getRehydratedState(next, options);
  });
  const open = () => state.routes.map(({ name }) => name);
  const top = () => state.routes.at(-1);
  return { moves, open, top };
}

test('a screen opens above the current one, and a second press opens nothing', () => {
  const { moves, open, top } = startStack();
  moves.navigate('RequestsV2DetailsScreen', { requestId: 1 });
  moves.navigate('RequestSubmissionScreen', { request_type: 'leave' });
  const below = ['BottomTabs', 'RequestsV2DetailsScreen', 'RequestSubmissionScreen'];
  // The first round opens a second details screen although one is open below; the next finds the
  // same route on top and only sets its parameters.
  for (const requestId of [2, 2]) {
    moves.navigate('RequestsV2DetailsScreen', { requestId });
    expect(open()).toEqual([...below, 'RequestsV2DetailsScreen']);
    expect(top()?.params).toEqual({ requestId });
  }
});

test("an employee's screen that is open below stays where it is", () => {
  const { moves, open } = startStack();
  for (const id of [1, 2, 2]) moves.navigate('PersonalScreen', { user: { id } });
  moves.navigate('RequestSubmissionScreen', { request_type: 'leave' });
  moves.navigate('PersonalScreen', { user: { id: 1 } });
  const below = ['BottomTabs', 'PersonalScreen', 'PersonalScreen', 'RequestSubmissionScreen'];
  expect(open()).toEqual([...below, 'PersonalScreen']);
});

test('what is handed back reaches the open screen', () => {
  const { moves, open, top } = startStack();
  moves.navigate('RequestsV2DetailsScreen', { requestId: 1 });
  moves.navigate('RequestSubmissionScreen', { request_type: 'leave' });
  // The cast allows leaving out `requestId`: merging keeps the 1 that the open screen already has.
  const back = { commentSentAt: 5 } as RouteParams['RequestsV2DetailsScreen'];
  moves.navigate('RequestsV2DetailsScreen', back, { merge: true });
  expect(open()).toEqual(['BottomTabs', 'RequestsV2DetailsScreen']);
  expect(top()?.params).toEqual({ requestId: 1, commentSentAt: 5 });
});

test('"Back" from "Sign in" skips the code that was used before it', () => {
  const { moves, open } = startStack();
  moves.navigate('SignInScreen', { company_name: 'safwa' });
  moves.navigate('ResetPassOtpScreen', { loginId: 'sara', slug: 'safwa' });
  // `createMoves` sets `pop` for this route, so `openAbove` leaves the action to the library,
  // which removes the screen with the code.
  moves.navigate('SignInScreen', { company_name: 'safwa' });
  expect(open()).toEqual(['BottomTabs', 'SignInScreen']);
});

test('`navigate` to a tab closes the screens above the tabs', () => {
  const { moves, open, top } = startStack();
  moves.navigate('RequestSubmissionScreen', { request_type: 'leave' });
  // `RequestsTabsScreen` isn't a route of this stack. The move targets `BottomTabs` instead and
  // passes the tab's name and parameters on inside its parameters.
  moves.navigate('RequestsTabsScreen', { resetRequests: true });
  expect(open()).toEqual(['BottomTabs']);
  expect(top()?.params).toEqual({ screen: 'RequestsTabsScreen', params: { resetRequests: true } });
});
