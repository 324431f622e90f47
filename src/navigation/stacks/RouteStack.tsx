/*
 * Turns a route table into a native stack. The current generation picks the component for each
 * route and supplies the top bar, which screens receive through `TopBarContext`. Each screen is
 * wrapped in a `SafeScreen` that is given the route's parameters as its subject. Route options are
 * applied over the shared screen options, so a single route can allow the gesture that the stack
 * turns off.
 */
import { SafeScreen } from '@/components/frames/SafeScreen/SafeScreen';
import { getScreenOwner } from '@/core/navigation/getScreenOwner';
import { openAbove } from '@/core/navigation/openAbove';
import { TopBarContext } from '@/core/navigation/TopBarContext';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { createScreenStack } from '@/platform/screenStack';
import { useGeneration } from '../generations/useGeneration';
import type { RouteTable, StackRoute } from './RouteTable';

/**
 * `Params` ties the props together: the initial route and the keys of `initialParams` must be
 * names from the same table. A route that `initialParams` leaves out simply gets `undefined`.
 */
type Props<Params> = {
  routes: RouteTable<Params>;
  initialRouteName: keyof Params & string;
  initialParams?: { [Name in keyof Params]?: object & Params[Name] };
};

/**
 * Created once for the module. Creating it during a render would yield new component types each
 * time, and React would then remount the whole navigator and lose its state.
 */
const Stack = createScreenStack();

/**
 * A stack navigator for a route table. Screens render their own top bars and load on first display.
 */
export function RouteStack<Params>({
  routes,
  initialRouteName,
  initialParams = {},
}: Props<Params>) {
  const { getScreen, topBar } = useGeneration();
  // Selects only the id, which `getId` below passes on with the route's name and parameters. Two
  // openings of one route thus count as the same screen only if `getScreenOwner` gives the same
  // result for both.
  const signedInId = useCurrentUser((employee) => employee?.id);
  // The order of the table doesn't decide which screen opens first, because `initialRouteName`
  // does. `getComponent` receives a getter, so a screen's component is asked for when it is needed
  // and not while the stack is being set up.
  return (
    <TopBarContext value={topBar}>
      <Stack.Navigator
        initialRouteName={initialRouteName}
        UNSTABLE_router={openAbove}
        screenOptions={{ headerShown: false, gestureEnabled: false }}
        screenLayout={({ route, children }) => (
          <SafeScreen subject={route.params}>{children}</SafeScreen>
        )}
      >
        {Object.entries<StackRoute>(routes).map(([name, route]) => (
          <Stack.Screen
            key={name}
            name={name}
            getComponent={getScreen(route)}
            options={route.options}
            getId={({ params }) => getScreenOwner(name, params, signedInId)}
            initialParams={initialParams[name as keyof Params]}
          />
        ))}
      </Stack.Navigator>
    </TopBarContext>
  );
}
