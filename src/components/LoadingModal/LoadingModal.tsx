/*
 * Lays a dimmed layer with a spinner on a card over the nearest parent, or draws nothing when
 * `loading` is false. It is a plain view and no native modal, so whatever lies outside that parent
 * stays uncovered.
 */
import { StyleSheet, View } from 'react-native';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Loader } from '../Loader/Loader';

/** Covers its parent while the service is asked, so that nothing can be pressed a second time. */
export function LoadingModal({ loading = true }: { loading?: boolean }) {
  const { theme } = useAppContext();
  // This return has to stay below `useAppContext`: hooks must run in the same order at each
  // render.
  if (!loading) return null;
  return (
    <View style={styles.cover}>
      <View style={styles.card}>
        <Loader color={theme.PRIMARY700} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 999,
    elevation: 999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.2)',
  },
  card: {
    height: 96,
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: appColors.WHITE,
    boxShadow: '0px 8px 24px rgba(16, 24, 40, 0.12)',
  },
});
