import { useEffect, useRef, useState } from 'react';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getStorage } from '@/core/storage/getStorage';
import { PersistStorageKeysEnum } from '@/core/storage/storageKeys';
import { useAppSelector } from '@/core/store/useAppSelector';

/**
 * Opens the introduction to wage access, once each time the tabs are mounted, until the person has
 * closed it.
 */
export function useWageAccessWelcome(): void {
  const navigation = useAppNavigation();
  const isInvited = useAppSelector(({ authUser: { employee } }) => {
    const isOffered = employee?.organization?.ewa_config?.state === 'active';
    return isOffered && !employee?.ewa_config?.registered;
  });
  const isShown = useRef(false);
  // The tabs mount before the stack around them, which would ignore navigation until then.
  const [isReady, setIsReady] = useState(false);
  useEffect(() => setIsReady(true), []);
  useEffect(() => {
    if (!isReady || !isInvited || isShown.current) return;
    if (getStorage().persist.getBoolean(PersistStorageKeysEnum.HAS_SEEN_EWA_WELCOME)) return;
    isShown.current = true;
    navigation.navigate('WelcomeEwaScreen');
  }, [isReady, isInvited, navigation]);
}
