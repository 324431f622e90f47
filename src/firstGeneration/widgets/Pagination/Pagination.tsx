import { StyleSheet, View } from 'react-native';
import { Loader } from '@/components/messages/Loader/Loader';

type Props = { isEndReached: boolean; loading: boolean };

/**
 * The loading indicator at the end of a paged list. It keeps its height between two pages, so that
 * the list doesn't jump.
 */
export function Pagination({ isEndReached, loading }: Props) {
  if (isEndReached) return <View />;
  return <View style={styles.box}>{loading && <Loader size={32} />}</View>;
}

const styles = StyleSheet.create({
  box: {
    width: 80,
    height: 80,
    marginVertical: 8,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
