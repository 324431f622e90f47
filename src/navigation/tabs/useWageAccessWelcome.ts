import { useEffect, useRef } from 'react';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getStorage } from '@/core/storage/getStorage';
import { PersistStorageKeysEnum } from '@/core/storage/storageKeys';
import { useAppSelector } from '@/core/store/useAppSelector';

/**
 * Opens the welcome to wage access once for each stay in the tabs, as soon as they can open a screen,
 * until the person has left it.
 */
export function useWageAccessWelcome(isReady: boolean): void {
  const navigation = useAppNavigation();
  const isInvited = useAppSelector(({ authUser: { employee } }) => {
    const isOffered = employee?.organization?.ewa_config?.state === 'active';
    return isOffered && !employee?.ewa_config?.registered;
  });
  const isShown = useRef(false);
  useEffect(() => {
    if (!isReady || !isInvited || isShown.current) return;
    if (getStorage().persist.getBoolean(PersistStorageKeysEnum.HAS_SEEN_EWA_WELCOME)) return;
    isShown.current = true;
    navigation.navigate('WelcomeEwaScreen');
  }, [isReady, isInvited, navigation]);
}
