import { useEffect, useRef, useState } from 'react';
import { isOffline as isOfflineBy } from '@/core/device/isOffline';
import { connectivity } from '@/platform/connectivity';

/** In milliseconds. Shows the loading state long enough to be noticed. */
const REFRESH_HOLD = 1000;

export function useNetworkStatus() {
  const [isOffline, setIsOffline] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const isBusy = useRef(false);

  useEffect(() => connectivity.subscribe((state) => setIsOffline(isOfflineBy(state))), []);

  const refreshNetworkStatus = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsRefreshing(true);
    try {
      setIsOffline(isOfflineBy(await connectivity.refresh()));
    } catch {
      setIsOffline(true);
    }
    setTimeout(() => {
      isBusy.current = false;
      setIsRefreshing(false);
    }, REFRESH_HOLD);
  };

  return { isOffline, isRefreshing, refreshNetworkStatus };
}
