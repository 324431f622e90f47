import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { focus } from '@/platform/focus';
import { Loader } from '../Loader/Loader';
import { useIsLong } from '../useIsLong';

type Props = {
  loading?: boolean;
  /**
   * Leaves the keyboard open and the focus in its field, for a reload that doesn't conflict with
   * typing.
   */
  allowsTyping?: boolean;
};

function Cover({ allowsTyping }: Pick<Props, 'allowsTyping'>) {
  const { theme } = useAppContext();
  const isLong = useIsLong();
  const cover = useRef<ComponentRef<typeof View>>(null);
  useLayoutEffect(() => (allowsTyping ? undefined : focus.hold(cover.current)), [allowsTyping]);
  return (
    <View ref={cover} style={[styles.cover, isLong && styles.dimmed]}>
      {isLong && (
        <View style={styles.card}>
          <Loader color={theme.PRIMARY700} />
        </View>
      )}
    </View>
  );
}

/**
 * Covers its parent while a request runs, so that nothing can be pressed twice or edited after it
 * was sent.
 */
export const LoadingModal = ({ loading = true, allowsTyping = false }: Props) =>
  loading ? <Cover allowsTyping={allowsTyping} /> : null;

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 999,
    elevation: 999,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dimmed: { backgroundColor: 'rgba(0,0,0,0.2)' },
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
