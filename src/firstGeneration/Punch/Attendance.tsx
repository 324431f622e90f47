/*
 * Ties the home greeting and attendance card to locating the device and to the punch dialogs.
 * Locating starts on mount and again when the app returns from the background with this screen in
 * focus. A press on the card opens the punch flow unless the device is refused, and the flow
 * object then drives PunchModalManager. From there a person can move on to the request sheet,
 * which is opened through a global store after a delay.
 */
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

/**
 * Milliseconds that the punch sheet takes to slide out. The sheet for a new request opens after
 * that.
 */
const HAND_OVER = 500;

/** The greeting on home, the attendance card, and the dialogs and messages around a punch. */
export function Attendance() {
  const navigation = useAppNavigation();
  const user = useCurrentUser();
  // Comes from the minute tick, so the greeting and the card's colours follow the clock while home
  // stays open.
  const hour = useMinuteTick(true).hour();
  const { data } = usePunchRestrictionQuery();
  const { startWatching, refreshLocation } = useGeolocationActions();
  const flow = usePunchFlow(startWatching);

  // Starts both actions without waiting for either, and returns nothing, so the effect below gets
  // no cleanup function from it.
  const find = () => {
    void startWatching();
    void refreshLocation();
  };
  // Lets the mount effect call the current find while its dependency list stays empty. With find
  // as a dependency, the effect could run again whenever find is a new function.
  const findFirst = useEffectEvent(find);
  useEffect(() => findFirst(), []);
  // The screen can stay mounted beneath others, so focus is checked at the moment of return and
  // not at render.
  useAppRestoredFromBackground(() => {
    if (navigation.isFocused()) find();
  });

  // The route key is noted before the wait and compared after it. A key belongs to one instance of
  // a screen, so opening another instance of the same screen meanwhile also cancels the sheet.
  async function openRequests() {
    // The request sheet covers the whole client, so it opens only if the person is still on the
    // same screen.
    const shown = navigationRef.getCurrentRoute()?.key;
    await wait(HAND_OVER);
    if (navigationRef.getCurrentRoute()?.key !== shown) return;
    // Reads the store through getState, because this runs in a callback after a wait and needs no
    // subscription.
    useGlobalRequestModalStore.getState().setIsModalOpen(true);
  }

  // The restriction data is shared: it decides here whether the flow may open, and it is also
  // passed to the dialogs.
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
