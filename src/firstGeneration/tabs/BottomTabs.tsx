import { useEffect, useState } from 'react';
import { getStorage } from '@/core/storage/getStorage';
import { GeneralStorageKeysEnum } from '@/core/storage/storageKeys';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getRequestsStatistics } from '@/data/attendance/attendanceRequestActions';
import { useRequestReports } from '@/data/requests/lists/useReportedRequests';
import { useMoreScreenFlags } from '@/data/session/useMoreScreenFlags';
import { useTranslation } from '@/i18n/useTranslation';
import { useGeneration } from '@/navigation/generations/useGeneration';
import { createTabNavigator, type TabBarProps } from '@/navigation/tabs/createTabNavigator';
import { useWageAccessWelcome } from '@/navigation/tabs/useWageAccessWelcome';
import { FloatingAction } from './FloatingAction';
import { getBottomTabs } from './getBottomTabs';
import { TabBar } from './TabBar';

const Tab = createTabNavigator();

/** Never shown: the tab's press opens the sheet for a new request instead. */
const NewRequestScreen = () => null;

const readIsAssistantOpen = () =>
  getStorage().general.getBoolean(GeneralStorageKeysEnum.IS_CHATBOT_ENABLED) === true;

/** The first generation's tabs, with a floating button above the tab bar. */
export default function BottomTabs() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const screens = useGeneration().tabs;
  const flags = useMoreScreenFlags();
  // Read once per mount, so that no tab appears or disappears while somebody presses one.
  const [isAssistantOpen] = useState(readIsAssistantOpen);
  const tabs = getBottomTabs(t, { ...flags, isAssistantOpen });
  const reportedAt = useRequestReports((state) => state.reportedAt);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a reported request may change the count
  useEffect(() => void dispatch(getRequestsStatistics()), [dispatch, reportedAt]);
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
