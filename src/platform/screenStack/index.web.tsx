import {
  createNavigatorFactory,
  type ParamListBase,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import type {
  createNativeStackNavigator,
  NativeStackNavigatorProps,
} from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';

const styles = StyleSheet.create({
  screen: StyleSheet.absoluteFill,
  hidden: { display: 'none' },
});

/** Screens below the shown one stay as they are, out of sight. */
function ScreenStack(props: NativeStackNavigatorProps) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  return render(
    state.routes.map(({ key }, index) => (
      <View key={key} style={[styles.screen, index !== state.index && styles.hidden]}>
        {descriptors[key]?.render()}
      </View>
    )),
  );
}

/**
 * A browser has no stack of its own, and the kit's stand-in draws headers that no screen of the
 * client has: they would be a tenth of the first script.
 */
export const createScreenStack = createNavigatorFactory(
  ScreenStack,
) as unknown as typeof createNativeStackNavigator<ParamListBase>;
