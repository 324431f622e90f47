import { useEffect, useRef } from 'react';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getStorage } from '@/core/storage/getStorage';
import { PersistStorageKeysEnum } from '@/core/storage/storageKeys';
import { useAppSelector } from '@/core/store/useAppSelector';
import { useEntranceStore } from '../links/entrance';

/** Opens the welcome to wage access once for each stay in the tabs, until the person has left it. */
export function useWageAccessWelcome(): void {
  const navigation = useAppNavigation();
  // A navigator that is still being mounted forgets where it was sent.
  const isEntranceOpen = useEntranceStore(({ isOpen }) => isOpen);
  const isInvited = useAppSelector(({ authUser: { employee } }) => {
    const isOffered = employee?.organization?.ewa_config?.state === 'active';
    return isOffered && !employee?.ewa_config?.registered;
  });
  const isShown = useRef(false);
  useEffect(() => {
    if (!isEntranceOpen || !isInvited || isShown.current) return;
    if (getStorage().persist.getBoolean(PersistStorageKeysEnum.HAS_SEEN_EWA_WELCOME)) return;
    isShown.current = true;
    navigation.navigate('WelcomeEwaScreen');
  }, [isEntranceOpen, isInvited, navigation]);
}
