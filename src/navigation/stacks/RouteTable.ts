import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ScreenGetter } from './lazyScreen';

export type StackRoute = {
  screen: ScreenGetter;
  /** The first generation's own screen; without it both generations show `screen`. */
  firstGeneration?: ScreenGetter;
  options?: NativeStackNavigationOptions;
};

export type RouteTable<Params> = { readonly [Name in keyof Params]: StackRoute };
