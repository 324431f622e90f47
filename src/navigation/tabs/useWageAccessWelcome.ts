import { useEffect, useRef, useState } from 'react';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getStorage } from '@/core/storage/getStorage';
import { PersistStorageKeysEnum } from '@/core/storage/storageKeys';
import { useAppSelector } from '@/core/store/useAppSelector';

/** Opens the welcome to wage access once for each stay in the tabs, until the person has left it. */
export function useWageAccessWelcome(): void {
  const navigation = useAppNavigation();
  const isInvited = useAppSelector(({ authUser: { employee } }) => {
    const isOffered = employee?.organization?.ewa_config?.state === 'active';
    return isOffered && !employee?.ewa_config?.registered;
  });
  const isShown = useRef(false);
  // The tabs stand before the stack around them does, which would forget where it was sent.
  const [isReady, setIsReady] = useState(false);
  useEffect(() => setIsReady(true), []);
  useEffect(() => {
    if (!isReady || !isInvited || isShown.current) return;
    if (getStorage().persist.getBoolean(PersistStorageKeysEnum.HAS_SEEN_EWA_WELCOME)) return;
    isShown.current = true;
    navigation.navigate('WelcomeEwaScreen');
  }, [isReady, isInvited, navigation]);
}
