import { type NavigationAction, StackRouter } from '@react-navigation/native';
import { expect, test } from 'vitest';
import { createMoves } from './createMoves';
import type { RouteParams } from './RouteParams';

const routeNames = ['BottomTabs', 'RequestSubmissionScreen', 'RequestsV2DetailsScreen'];
const options = { routeNames, routeParamList: {}, routeGetIdList: {} };

/** Runs the moves on the navigation library's own stack router. */
function startStack() {
  const router = StackRouter({});
  let state = router.getInitialState(options);
  const moves = createMoves<RouteParams>((action: NavigationAction) => {
    const next = router.getStateForAction(state, action as never, options);
    if (next) state = router.getRehydratedState(next, options);
  });
  const open = () => state.routes.map(({ name }) => name);
  const top = () => state.routes.at(-1);
  return { moves, open, top };
}

test('`navigate` returns to an open screen and gives it the new parameters', () => {
  const { moves, open, top } = startStack();
  moves.navigate('RequestsV2DetailsScreen', { requestId: 1 });
  moves.navigate('RequestSubmissionScreen', { request_type: 'leave' });
  moves.navigate('RequestsV2DetailsScreen', { requestId: 2 });
  expect(open()).toEqual(['BottomTabs', 'RequestsV2DetailsScreen']);
  expect(top()?.params).toEqual({ requestId: 2 });
});

test('the form of another request opens above a form that is already open', () => {
  const { moves, open, top } = startStack();
  moves.navigate('RequestSubmissionScreen', { request_type: 'leave' });
  moves.navigate('RequestsV2DetailsScreen', { requestId: 1 });
  moves.navigate('RequestSubmissionScreen', { request_type: 'LeaveRequest' });
  const screens = ['RequestSubmissionScreen', 'RequestsV2DetailsScreen', 'RequestSubmissionScreen'];
  expect(open()).toEqual(['BottomTabs', ...screens]);
  expect(top()?.params).toEqual({ request_type: 'LeaveRequest' });
  // A second press of the same button.
  moves.navigate('RequestSubmissionScreen', { request_type: 'LeaveRequest' });
  expect(open()).toEqual(['BottomTabs', ...screens]);
});

test('`open` keeps the screens below, except for a tab', () => {
  const { moves, open } = startStack();
  moves.navigate('RequestsV2DetailsScreen', { requestId: 1 });
  moves.navigate('RequestSubmissionScreen', { request_type: 'leave' });
  moves.open('RequestsV2DetailsScreen', { requestId: 2 });
  const screens = ['RequestsV2DetailsScreen', 'RequestSubmissionScreen', 'RequestsV2DetailsScreen'];
  expect(open()).toEqual(['BottomTabs', ...screens]);
  moves.open('RequestsTabsScreen');
  expect(open()).toEqual(['BottomTabs']);
});

test('`navigate` to a tab closes the screens above the tabs', () => {
  const { moves, open, top } = startStack();
  moves.navigate('RequestSubmissionScreen', { request_type: 'leave' });
  moves.navigate('RequestsTabsScreen', { resetRequests: true });
  expect(open()).toEqual(['BottomTabs']);
  expect(top()?.params).toEqual({ screen: 'RequestsTabsScreen', params: { resetRequests: true } });
});

test('what somebody is writing stays below a screen that is opened above it', () => {
  const { moves, open, top } = startStack();
  moves.navigate('RequestsV2DetailsScreen', { requestId: 1 });
  moves.navigate('RequestSubmissionScreen', { request_type: 'leave' });
  const screens = ['BottomTabs', 'RequestsV2DetailsScreen', 'RequestSubmissionScreen'];
  for (const requestId of [2, 3]) {
    moves.open('RequestsV2DetailsScreen', { requestId });
    expect(open()).toEqual([...screens, 'RequestsV2DetailsScreen']);
    expect(top()?.params).toEqual({ requestId });
  }
});
