import { useState } from 'react';
import { getStorage } from '@/core/storage/getStorage';
import { GeneralStorageKeysEnum } from '@/core/storage/storageKeys';
import { useAppSelector } from '@/core/store/useAppSelector';

/** Read once per mount: a tab must not appear or vanish under the finger. */
const readShowsSpendTab = () =>
  getStorage().general.getBoolean(GeneralStorageKeysEnum.IS_EXPENSE_ENABLED) === true;

export function useMoreScreenFlags() {
  const hasTeamMembers = useAppSelector(({ authUser }) => !!authUser.employee?.has_team_members);
  const [showSpendTab] = useState(readShowsSpendTab);
  return { hasTeamMembers, showSpendTab };
}
