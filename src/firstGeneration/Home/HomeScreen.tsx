/*
 * Puts the home screen together: a fixed header, a scrolling column of sections and a sheet that
 * tells of a newly registered device. FirstLook wraps all the sections, so it can cover them while
 * the first ones load. The two lower lists are loaded lazily and hold their place with empty
 * boxes. The screen also reports its page view and renews the punch restriction when the client
 * comes back from the background.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { RefreshControl } from '@/components/lists/RefreshControl/RefreshControl';
import { useAppRestoredFromBackground } from '@/core/appState/appStateRestore';
import { lazyView } from '@/core/loading/lazyView';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useAppSelector } from '@/core/store/useAppSelector';
import { getPath } from '@/core/telemetry/getPath';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { usePageView } from '@/data/session/usePageView';
import { appColors } from '@/design-system/palette/appColors';
import { useTranslation } from '@/i18n/useTranslation';
import { Attendance } from '../Punch/Attendance';
import { aboveFloatingAction } from '../widgets/aboveFloatingAction';
import { GenericDeviceRegistrationSheet } from '../widgets/DeviceNotice/GenericDeviceRegistrationSheet';
import { floatingActionScroll } from '../widgets/FloatingAction/useFloatingActionStore';
import { FirstLook } from './FirstLook';
import { LeaveBalance } from './LeaveBalance';
import { Navheader } from './Navheader';
import { RequestSection } from './RequestSection';
import { useHomeRefresh } from './useHomeRefresh';
import { WorkLeaveCard } from './WorkLeaveCard';

/**
 * The fallback is an empty box 286 high, so the sections below keep their place while the code
 * loads. It is a function, which lets it read styles although that constant is defined further
 * down.
 */
const YourRequests = lazyView(
  () => import('./YourRequests/YourRequests'),
  () => <View style={styles.requests} />,
);
const Announcements = lazyView(
  () => import('../Announcements/Home/Announcements'),
  () => <View style={styles.announcements} />,
);

export default function HomeScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const queryClient = useQueryClient();
  const refresh = useHomeRefresh();
  const isDeviceNew = useAppSelector(({ authUser }) => authUser.device_registered_in_last_login);
  // Announcements are shown unless the flag is set, so a missing flag shows them too.
  const hasAnnouncements = useAppSelector(({ authUser }) => !authUser.hide_announcement);
  // The store value is just the starting state. Closing the sheet changes this state alone, and a
  // later change in the store does not open it again.
  const [isDeviceSheetOpen, setIsDeviceSheetOpen] = useState(isDeviceNew);

  const employeeId = useCurrentUser((employee) => employee?.id);
  // Until the employee is known, 0 is passed as the id.
  usePageView('HomeScreen', getPath.HomeScreenPath, employeeId ?? 0);
  useAppRestoredFromBackground(() => {
    // Home stays mounted beneath other screens, so without this check it would renew the query
    // while another screen is in front.
    if (!navigation.isFocused()) return;
    // With cancelRefetch false, a request that is already running is kept and not cancelled and
    // sent again.
    void queryClient.invalidateQueries(
      { queryKey: QueryKeys.location.punchRestriction() },
      { cancelRefetch: false },
    );
  });

  return (
    <View style={styles.screen}>
      <Navheader />
      <ScrollView
        {...floatingActionScroll}
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl onRefresh={refresh} />}
        contentContainerStyle={styles.content}
      >
        <FirstLook>
          <WorkLeaveCard />
          <Attendance />
          <RequestSection />
          <YourRequests />
          {hasAnnouncements && <Announcements />}
          <LeaveBalance />
        </FirstLook>
      </ScrollView>
      <GenericDeviceRegistrationSheet
        visible={isDeviceSheetOpen}
        title={t('mobile.device_linked.header')}
        body={t('mobile.device_linked.description')}
        buttonText={t('label.done')}
        onClose={() => setIsDeviceSheetOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  requests: { height: 286 },
  announcements: { height: 424 },
  screen: { flex: 1, backgroundColor: appColors.BACKGROUND },
  content: { paddingTop: 16, ...aboveFloatingAction },
});
