import { startTransition, useState } from 'react';
import type { RefreshControlProps } from 'react-native';
import { useBaseDesignTokens } from '@/design-system/theme/TokenProvider';
import { PullControl } from './PullControl';

type Props = Omit<RefreshControlProps, 'refreshing' | 'onRefresh' | 'colors' | 'tintColor'> & {
  refreshing?: boolean;
  /** May take its time. A failure is for the caller to say. */
  onRefresh?: () => unknown;
};

async function settle(refresh: (() => unknown) | undefined): Promise<void> {
  try {
    await refresh?.();
  } catch {}
}

/** Pull to refresh: turns from the pull until the refresh has ended, one way or the other. */
export function RefreshControl({ refreshing = false, onRefresh, ...others }: Props) {
  const { tokens } = useBaseDesignTokens();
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
        void settle(onRefresh).then(() => startTransition(() => setIsRunning(false)));
      }}
    />
  );
}
