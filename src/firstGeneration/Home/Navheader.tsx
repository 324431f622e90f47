/*
 * Lays the date button and the round of header buttons side by side below the status bar.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { LeftContainer } from './LeftContainer';
import { RightContainer } from './RightContainer';
import { styles } from './styles';

/** The header of home, which stays in place while the content scrolls. */
export function Navheader() {
  const { theme } = useAppContext();
  // The inset is padding on the coloured outer view, so the background reaches behind the status
  // bar while the buttons stay below it.
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ paddingTop: top, backgroundColor: theme.WHITE }}>
      <View style={styles(theme).header}>
        <LeftContainer />
        <RightContainer />
      </View>
    </View>
  );
}
