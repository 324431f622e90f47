import { useEffect, useState } from 'react';
import { getStorage } from '@/core/storage/getStorage';
import { GeneralStorageKeysEnum } from '@/core/storage/storageKeys';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getRequestsStatistics } from '@/data/attendance/attendanceRequestActions';
import { useMoreScreenFlags } from '@/data/session/useMoreScreenFlags';
import { useTranslation } from '@/i18n/useTranslation';
import { useGeneration } from '@/navigation/generations/useGeneration';
import { createTabNavigator, type TabBarProps } from '@/navigation/tabs/createTabNavigator';
import { useWageAccessWelcome } from '@/navigation/tabs/useWageAccessWelcome';
import { FloatingAction } from './FloatingAction';
import { getBottomTabs } from './getBottomTabs';
import { TabBar } from './TabBar';

const Tab = createTabNavigator();

/** Only has a place in the bar: its press opens the chooser of a new request. */
const NewRequestScreen = () => null;

const readIsAssistantOpen = () =>
  getStorage().general.getBoolean(GeneralStorageKeysEnum.IS_CHATBOT_ENABLED) === true;

/** The first generation's tabs, with one action that floats above their bar. */
export default function BottomTabs() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const screens = useGeneration().tabs;
  const flags = useMoreScreenFlags();
  // Fixed for as long as the tabs stay: none comes or goes under the finger.
  const [isAssistantOpen] = useState(readIsAssistantOpen);
  const tabs = getBottomTabs(t, { ...flags, isAssistantOpen });
  useEffect(() => void dispatch(getRequestsStatistics()), [dispatch]);
  useWageAccessWelcome();
  return (
    <Tab.Navigator
      tabBar={(props: TabBarProps) => (
        <>
          <FloatingAction
            isAssistantOpen={isAssistantOpen}
            tab={props.state.routes[props.state.index]?.name}
          />
          <TabBar {...props} tabs={tabs} />
        </>
      )}
    >
      {tabs.map(({ name }) => (
        <Tab.Screen
          key={name}
          name={name}
          getComponent={name === 'NewRequestScreen' ? () => NewRequestScreen : screens[name]}
        />
      ))}
    </Tab.Navigator>
  );
}
