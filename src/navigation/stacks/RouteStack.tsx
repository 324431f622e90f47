import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { createScreenStack } from '@/platform/screenStack';
import type { ScreenGetter } from './lazyScreen';
import { placeholder } from './placeholder';

export type StackRoute = {
  screen: ScreenGetter;
  /** The second generation of the screen, shown while the redesign switch is on. */
  redesign?: ScreenGetter;
  options?: NativeStackNavigationOptions;
};

export type RouteTable<Params> = { readonly [Name in keyof Params]: StackRoute };

type Props<Params> = {
  routes: RouteTable<Params>;
  initialRouteName: keyof Params & string;
  isRedesignEnabled: boolean;
  initialParams?: { [Name in keyof Params]?: object & Params[Name] };
};

const Stack = createScreenStack();

/** Every stack of the client: screens draw their own top bars and load on first display. */
export function RouteStack<Params>({
  routes,
  initialRouteName,
  isRedesignEnabled,
  initialParams = {},
}: Props<Params>) {
  const entries = Object.entries<StackRoute>(routes);
  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={{ headerShown: false, gestureEnabled: false }}
    >
      {entries.map(([name, { screen, redesign, options }]) => (
        <Stack.Screen
          key={name}
          name={name}
          // Where the first generation is not built yet, the second one stands in its place too.
          getComponent={
            (isRedesignEnabled || screen === placeholder) && redesign ? redesign : screen
          }
          options={options}
          initialParams={initialParams[name as keyof Params]}
        />
      ))}
    </Stack.Navigator>
  );
}
