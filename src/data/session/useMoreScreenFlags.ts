import { useState } from 'react';
import { getStorage } from '@/core/storage/getStorage';
import { GeneralStorageKeysEnum } from '@/core/storage/storageKeys';
import { useAppSelector } from '@/core/store/useAppSelector';

/** Spend is fixed for as long as its reader stays: a tab must not come or go under the finger. */
const readShowsSpendTab = () =>
  getStorage().general.getBoolean(GeneralStorageKeysEnum.IS_EXPENSE_ENABLED) === true;

export function useMoreScreenFlags() {
  const hasTeamMembers = useAppSelector(({ authUser }) => !!authUser.employee?.has_team_members);
  const [showSpendTab] = useState(readShowsSpendTab);
  return { hasTeamMembers, showSpendTab };
}
