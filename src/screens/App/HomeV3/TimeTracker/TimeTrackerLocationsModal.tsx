/*
 * Lists the permitted places in a sheet that the parent opens through the ref. A given punch
 * window decides whether places for punching in or out are listed; without one, the employee can
 * switch between them if the two are configured separately. The general places are used if there
 * are no separate ones, and the nearest place if there are none at all.
 */
import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BottomSheetModal,
  type BottomSheetModalRef,
} from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { SheetScrollView } from '@/components/sheets/BottomSheetModal/SheetScrollView';
import { useAnalytics } from '@/core/telemetry/useAnalytics';
import type { PunchRestriction } from '@/data/punch/PunchRestriction';
import type { NearestLocation } from '@/data/timeTracker/findNearestLocation';
import type { TrackerPunchWindow } from '@/data/timeTracker/TimeTrackerState';
import { ButtonSwitchControl } from '@/design-system/ButtonSwitchControl/ButtonSwitchControl';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { HomeEvents } from '../HomeEvents';
import { TimeTrackerLocationRow } from './TimeTrackerLocationRow';

/**
 * Kept outside the component, so that the array stays the same between renders.
 */
const SNAP_POINTS = ['50%', '80%'];

type Props = {
  ref: Ref<BottomSheetModalRef>;
  restriction: PunchRestriction | undefined;
  /**
   * If empty, the employee's own choice applies.
   */
  punchWindow: TrackerPunchWindow;
  /**
   * Its location has to be the same object as in the restriction's lists, because the rows compare
   * by reference to find the one the employee is inside.
   */
  nearestLocation: NearestLocation | undefined;
  locationsCount: number;
  /** Shown beside the title. */
  headerChildren: ReactNode;
};

/** The places where punching is allowed, each with its distance. */
export function TimeTrackerLocationsModal({
  ref,
  restriction,
  punchWindow,
  nearestLocation,
  locationsCount,
  headerChildren,
}: Props) {
  const { t } = useTranslation();
  const { trackEvent } = useAnalytics();
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  // The defaults let the sheet render before the day has loaded. They replace undefined, but not
  // null.
  const { locations = [], punch_in_locations = [], punch_out_locations = [] } = restriction ?? {};
  const hasSeparatePlaces = restriction?.punch_restriction_config?.enable_punch_in_out_config;
  // The window only sets the initial choice here. Later changes of it take effect in the next
  // line.
  const [isPunchOutChosen, choosePunchOut] = useState(punchWindow === 'punch_out');
  // The window outranks the choice, which is kept and applies again once there is no window.
  const isPunchOut = punchWindow ? punchWindow === 'punch_out' : isPunchOutChosen;

  const separate = isPunchOut ? punch_out_locations : punch_in_locations;
  // With separate places enabled but none for punching out, and three general ones, punching out
  // lists those three.
  const permitted = hasSeparatePlaces && separate.length > 0 ? separate : locations;
  const nearest = nearestLocation ? [nearestLocation.location] : [];
  // Stays empty if there is no nearest place either.
  const list = permitted.length > 0 ? permitted : nearest;

  // The list changes at once, as the tracking isn't awaited.
  const choose = (value: boolean) => {
    choosePunchOut(value);
    const newMode = value ? 'punch_out_locations' : 'punch_in_locations';
    void trackEvent(HomeEvents.TrackerModalModeClicked, { newMode });
  };

  // The switch is left out when a window is given, since a choice would then have no effect.
  return (
    <BottomSheetModal ref={ref} snapPoints={SNAP_POINTS}>
      <View style={styles.header}>
        <Typography variant="titleMedium">
          {`${t('label.allowed_locations')} (${locationsCount})`}
        </Typography>
        {headerChildren}
      </View>
      {hasSeparatePlaces && !punchWindow && (
        <ButtonSwitchControl
          items={[
            { label: `${t('label.punch_in')} (${punch_in_locations.length})`, value: false },
            { label: `${t('label.punch_out')} (${punch_out_locations.length})`, value: true },
          ]}
          value={isPunchOutChosen}
          setValue={choose}
          containerStyle={styles.switch}
        />
      )}
      <SheetScrollView contentContainerStyle={paddingBottomHorizontal}>
        {list.map((location) => (
          <TimeTrackerLocationRow
            key={location.id}
            location={location}
            isInside={location === nearestLocation?.location && nearestLocation.inside}
          />
        ))}
      </SheetScrollView>
    </BottomSheetModal>
  );
}

/**
 * Wrapping lets a wide badge move below the title.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: layoutPadding,
    paddingBottom: 12,
  },
  switch: { paddingBottom: 12 },
});
