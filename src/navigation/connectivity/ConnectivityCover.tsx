import { useEffect } from 'react';
import { ActivityIndicator, Keyboard, StyleSheet, View } from 'react-native';
import { useBaseThemedStyles } from '@/design-system/styles/useBaseThemedStyles';
import { NetworkStatusInfo } from './NetworkStatusInfo';
import type { useNetworkStatus } from './useNetworkStatus';

type Props = { network: ReturnType<typeof useNetworkStatus> };

/** Lies over the screens, which keep what was typed in them. */
export function ConnectivityCover({ network }: Props) {
  const { isOffline, isRefreshing, refreshNetworkStatus } = network;
  const { themedStyles } = useBaseThemedStyles('ConnectivityCover', ({ colors }) =>
    StyleSheet.create({
      cover: {
        ...StyleSheet.absoluteFill,
        zIndex: 999,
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

  return (
    <View style={themedStyles.cover}>
      {isOffline ? (
        <NetworkStatusInfo onRefresh={refreshNetworkStatus} isRefreshing={isRefreshing} />
      ) : (
        <View style={themedStyles.tile}>
          <ActivityIndicator />
        </View>
      )}
    </View>
  );
}
