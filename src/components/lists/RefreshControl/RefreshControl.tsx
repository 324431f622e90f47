import { NavigationContext } from '@react-navigation/native';
import { startTransition, use, useState } from 'react';
import type { RefreshControlProps } from 'react-native';
import { endStay } from '@/core/query/useStay';
import { useBaseDesignTokens } from '@/design-system/theme/TokenProvider';
import { PullControl } from './PullControl';

type Props = Omit<RefreshControlProps, 'refreshing' | 'onRefresh' | 'colors' | 'tintColor'> & {
  refreshing?: boolean;
  /** May return a promise. The control ignores its rejection: the caller has to show errors. */
  onRefresh?: () => unknown;
};

async function settle(refresh: (() => unknown) | undefined): Promise<void> {
  try {
    await refresh?.();
  } catch {}
}

/** Pull to refresh. The spinner turns until the promise of `onRefresh` has settled. */
export function RefreshControl({ refreshing = false, onRefresh, ...others }: Props) {
  const { tokens } = useBaseDesignTokens();
  const navigation = use(NavigationContext);
  const [isRunning, setIsRunning] = useState(false);
  const color = tokens.colors.sys.icon.placeholder;
  return (
    <PullControl
      {...others}
      colors={[color]}
      tintColor={color}
      refreshing={isRunning || refreshing}
      onRefresh={() => {
        setIsRunning(true);
        void settle(onRefresh).then(() => {
          // Otherwise the person may be deciding on another screen by now.
          if (navigation?.isFocused() ?? true) endStay();
          startTransition(() => setIsRunning(false));
        });
      }}
    />
  );
}
