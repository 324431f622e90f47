import { type ComponentRef, useEffect, useRef } from 'react';
import { ActivityIndicator, Keyboard, Modal, StyleSheet, View, type ViewProps } from 'react-native';
import { useBackHandler } from '@/components/sheets/useBackHandler';
import { useBaseThemedStyles } from '@/design-system/styles/useBaseThemedStyles';
import { coverToasts } from '@/design-system/Toast/toastQueue';
import { focus } from '@/platform/focus';
import { NetworkStatusInfo } from './NetworkStatusInfo';
import type { useNetworkStatus } from './useNetworkStatus';

type Props = { network: ReturnType<typeof useNetworkStatus> };

const takePress = () => true;

/**
 * Covers the screens without unmounting them, so that nothing that was typed is lost. It is a
 * modal, because open sheets are modals too and would lie above it otherwise.
 */
export function ConnectivityCover({ network }: Props) {
  const { isOffline, isRefreshing, refreshNetworkStatus } = network;
  const { themedStyles } = useBaseThemedStyles('ConnectivityCover', ({ colors }) =>
    StyleSheet.create({
      cover: {
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: colors.sys.bg.page,
      },
      tile: {
        width: 56,
        height: 56,
        borderRadius: 28,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: colors.sys.bg.primary,
      },
    }),
  );
  // Further typing would go into a field that is hidden by the cover.
  useEffect(() => Keyboard.dismiss(), []);
  // The outcome of what was sent last would otherwise be shown and gone behind the cover.
  useEffect(coverToasts, []);
  // Going back would close the screen below, and lose what was typed in it.
  useBackHandler(takePress);

  return (
    <Modal visible animationType="none" statusBarTranslucent onRequestClose={() => undefined}>
      <Layer style={themedStyles.cover}>
        {isOffline ? (
          <NetworkStatusInfo onRefresh={refreshNetworkStatus} isRefreshing={isRefreshing} />
        ) : (
          <View style={themedStyles.tile}>
            <ActivityIndicator />
          </View>
        )}
      </Layer>
    </Modal>
  );
}

/**
 * Takes the focus and gives it back. Otherwise a browser would do that when the cover goes, and
 * scroll a form from where the person was to the field that was pressed last.
 */
function Layer(props: ViewProps) {
  const layer = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => focus.enter(layer.current), []);
  return <View ref={layer} {...props} />;
}
