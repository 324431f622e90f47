import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { hashKey } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { navigationRef } from '@/core/navigation/navigationRef';
import { queryClient } from '@/core/query/queryClient';
import { whenPersonLeaves } from '@/core/session/forgetPerson';
import {
  closeAllToasts,
  closeReadToasts,
  closeToastsAbout,
} from '@/design-system/Toast/toastQueue';
import { useBaseDesignTokens } from '@/design-system/theme/TokenProvider';
import { direction } from '@/platform/direction';
import { followNavigation } from './followNavigation';

const DIRECTION = direction.isRTL ? 'rtl' : 'ltr';
const NO_TITLES = { enabled: false };

whenPersonLeaves(closeAllToasts);

// A new write starts: messages that have been read belong to an earlier one.
queryClient.getMutationCache().subscribe(({ type, mutation }) => {
  if (type !== 'added') return;
  closeReadToasts();
  closeToastsAbout(hashKey(mutation.options.mutationKey ?? []));
});

/**
 * Links are followed by `useDeepLinkHandler` alone: the kit's own handling would write the
 * parameters of every screen, tokens among them, into a browser's address bar.
 */
export function NavigationRoot({ children }: { children: ReactNode }) {
  const { colors } = useBaseDesignTokens().tokens;
  const theme = {
    ...DefaultTheme,
    colors: { ...DefaultTheme.colors, background: colors.sys.bg.page },
  };
  return (
    <NavigationContainer
      ref={navigationRef}
      onReady={followNavigation}
      onStateChange={() => {
        followNavigation();
        closeReadToasts();
      }}
      direction={DIRECTION}
      documentTitle={NO_TITLES}
      theme={theme}
    >
      {children}
    </NavigationContainer>
  );
}
