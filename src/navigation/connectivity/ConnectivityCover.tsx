import { useEffect } from 'react';
import { ActivityIndicator, Keyboard, Modal, StyleSheet, View } from 'react-native';
import { useBackHandler } from '@/components/sheets/useBackHandler';
import { useBaseThemedStyles } from '@/design-system/styles/useBaseThemedStyles';
import { NetworkStatusInfo } from './NetworkStatusInfo';
import type { useNetworkStatus } from './useNetworkStatus';

type Props = { network: ReturnType<typeof useNetworkStatus> };

const takePress = () => true;

/**
 * Lies over the screens, which keep what was typed in them. A window of its own, because sheets may
 * be open that are windows too.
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
  // What is typed on would go into a field that nobody sees.
  useEffect(() => Keyboard.dismiss(), []);
  // Going back would close the screen below, and lose what was typed in it.
  useBackHandler(takePress);

  return (
    <Modal visible animationType="none" statusBarTranslucent onRequestClose={() => undefined}>
      <View style={themedStyles.cover}>
        {isOffline ? (
          <NetworkStatusInfo onRefresh={refreshNetworkStatus} isRefreshing={isRefreshing} />
        ) : (
          <View style={themedStyles.tile}>
            <ActivityIndicator />
          </View>
        )}
      </View>
    </Modal>
  );
}
