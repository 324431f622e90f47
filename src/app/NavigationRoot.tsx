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

// When a new write starts, messages that have been read are closed, because they belong to an
// earlier one.
queryClient.getMutationCache().subscribe(({ type, mutation }) => {
  if (type !== 'added') return;
  closeReadToasts();
  closeToastsAbout(hashKey(mutation.options.mutationKey ?? []));
});

/**
 * The library's own handling of links stays off: it would write the parameters of every screen,
 * even tokens, into a browser's address bar. `useDeepLinkHandler` follows links instead.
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
