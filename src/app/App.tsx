import { Text, View } from 'react-native';
import Animated from 'react-native-reanimated';

export function App() {
  return (
    <View>
      <Animated.View>
        <Text>Hello</Text>
      </Animated.View>
    </View>
  );
}
