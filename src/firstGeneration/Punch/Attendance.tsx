import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppRestoredFromBackground } from '@/core/appState/appStateRestore';
import { useMinuteTick } from '@/core/clock/clockTicks';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { isDeviceRefused } from '@/data/punch/isDeviceRefused';
import { usePunchRestrictionQuery } from '@/data/punch/punchRestrictionApi';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { Typography } from '@/design-system/Typography/Typography';
import { getLocalizedFullName } from '@/utils/personNames';
import { wait } from '@/utils/wait';
import { useGeolocationActions } from '../data/geolocation/useGeolocationActions';
import { useGlobalRequestModalStore } from '../start/useGlobalRequestModalStore';
import { AttendanceCard } from './AttendanceCard';
import { getTimeOfTheDayLabel } from './dayTimes';
import { PunchModalManager } from './PunchModalManager';
import { usePunchFlow } from './usePunchFlow';

/** Until the sheet has slid out that led to the requests. */
const HAND_OVER = 500;

/** Home's greeting and the card with which people punch, with all that follows a punch. */
export function Attendance() {
  const navigation = useAppNavigation();
  const user = useCurrentUser();
  const hour = useMinuteTick(true).hour();
  const { data } = usePunchRestrictionQuery();
  const { startWatching, refreshLocation } = useGeolocationActions();
  const flow = usePunchFlow(startWatching);

  const find = () => {
    void startWatching();
    void refreshLocation();
  };
  const findFirst = useEffectEvent(find);
  useEffect(() => findFirst(), []);
  useAppRestoredFromBackground(() => {
    if (navigation.isFocused()) find();
  });

  async function openRequests() {
    // The sheet lies over the whole client, and the person may have gone on while the punch ran.
    const shown = navigationRef.getCurrentRoute()?.key;
    await wait(HAND_OVER);
    if (navigationRef.getCurrentRoute()?.key !== shown) return;
    useGlobalRequestModalStore.getState().setIsModalOpen(true);
  }

  return (
    <View style={styles.section}>
      <Typography appearance="secondary">{getTimeOfTheDayLabel(hour)}</Typography>
      <Typography variant="titleLarge" numberOfLines={1} style={styles.name}>
        {getLocalizedFullName(user)}
      </Typography>
      <AttendanceCard
        punchLoading={flow.punchLoading}
        currentHour={hour}
        onPunchIn={() => {
          if (!isDeviceRefused(data)) flow.open();
        }}
      />
      <PunchModalManager
        flow={flow}
        restriction={data}
        onOpenRequests={() => void openRequests()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: 16 },
  name: { marginTop: 4, marginBottom: 16 },
});
