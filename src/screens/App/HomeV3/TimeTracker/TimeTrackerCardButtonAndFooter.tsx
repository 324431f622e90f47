/*
 * Draws the lower part of the card: the punch buttons or a retry button, then the footer and the
 * sheet of permitted places. The tracker state gives the button config, whose punch window selects
 * the candidate places, and the nearest of these goes to both the footer and the sheet. Permission
 * and position come from the geolocation store, which the permission request also writes to.
 * Presses on the punch buttons go to `usePunch`, whose progress comes back to the buttons.
 */
import type { Dayjs } from 'dayjs';
import { useRef } from 'react';
import type { BottomSheetModalRef } from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { openLocationServicesSettings } from '@/core/device/openLocationServicesSettings';
import { useAnalytics } from '@/core/telemetry/useAnalytics';
import { dedupedCheckOrRequestLocationPermission } from '@/data/geolocation/locationPermission';
import { useGeolocationStore } from '@/data/geolocation/useGeolocationStore';
import { type PunchRestriction, RestrictionConfigEnum } from '@/data/punch/PunchRestriction';
import { findNearestLocation, getCandidateLocations } from '@/data/timeTracker/findNearestLocation';
import type { TimeTrackerState } from '@/data/timeTracker/TimeTrackerState';
import { useTranslation } from '@/i18n/useTranslation';
import { links } from '@/platform/links';
import { HomeEvents } from '../HomeEvents';
import { getTimeTrackerButtonConfig } from './getTimeTrackerButtonConfig';
import { type FooterAction, getTimeTrackerFooterConfig } from './getTimeTrackerFooterConfig';
import { TimeTrackerCardButtons } from './TimeTrackerCardButtons';
import { TimeTrackerFooter } from './TimeTrackerFooter';
import { TimeTrackerLocationsModal } from './TimeTrackerLocationsModal';
import { TimeTrackerRetryButton } from './TimeTrackerRetryButton';
import { TimeTrackerStatusBadge } from './TimeTrackerStatusBadge';
import { useFocusGeolocationWatch } from './useFocusGeolocationWatch';
import { usePunch } from './usePunch';

/**
 * Runs outside rendering, so it reaches the store through `getState`. The answer is stored before
 * the settings open, and the footer is then already up to date.
 */
async function askPermission() {
  const { setPermission } = useGeolocationStore.getState();
  const permission = await dedupedCheckOrRequestLocationPermission();
  setPermission(permission);
  // The system no longer shows a prompt, so the permission can only be changed in its settings.
  if (permission === 'blocked') await links.openSettings();
}

type Props = {
  /**
   * Undefined as long as there is no data for the day; the retry button then replaces the punch
   * buttons.
   */
  restriction: PunchRestriction | undefined;
  areBreaksEnabled: boolean;
  state: TimeTrackerState;
  now: Dayjs;
  /** The card is visible. */
  isActive: boolean;
  /**
   * Also true during a refetch with data present. The punch buttons then stay, and only the badge
   * shows it.
   */
  isFetching: boolean;
  /**
   * Can be true together with a restriction, after a failed refetch.
   */
  hasFailed: boolean;
  onRetry: () => void;
};

export function TimeTrackerCardButtonAndFooter(props: Props) {
  const { restriction, areBreaksEnabled, state, now, isActive } = props;
  const { isFetching, hasFailed, onRetry } = props;
  const { t, language } = useTranslation();
  const { trackEvent } = useAnalytics();
  const sheet = useRef<BottomSheetModalRef>(null);
  useFocusGeolocationWatch(isActive);
  // Each field is selected on its own, so that other changes in the store don't render this
  // component again.
  const permission = useGeolocationStore((geolocation) => geolocation.permission);
  const loading = useGeolocationStore((geolocation) => geolocation.loading);
  const position = useGeolocationStore((geolocation) => geolocation.position);

  const buttonConfig = getTimeTrackerButtonConfig(state, t, now);
  const { punchWindow } = buttonConfig;
  // Needs the window that the button offers, so the button config has to be computed first.
  const candidates = getCandidateLocations(restriction, punchWindow, state);
  const nearest = findNearestLocation(candidates, position);
  const locationsCount = candidates.length;
  const footerConfig = getTimeTrackerFooterConfig({
    permission,
    loading,
    restriction,
    hasFailed,
    nearest,
    locationsCount,
    t,
    language,
  });
  const { press, pending, counted } = usePunch({ restriction, areBreaksEnabled, now });

  const policy = restriction?.punch_restriction_config?.key;
  const isGranted = permission === 'granted';
  // Without the permission the badge keeps its icon, even while the day is being fetched.
  const isLoading = isGranted && (loading || isFetching);

  // The first call fixes the event's name, the second runs the pressed action. Neither promise is
  // awaited, so tracking can't hold up the action. The event carries the permission of the last
  // render, from before the user has answered a prompt.
  const runAndTrack = (event: string) => (action: FooterAction) => {
    const run = {
      locations: () => sheet.current?.present(),
      askPermission,
      appSettings: links.openSettings,
      locationSettings: openLocationServicesSettings,
    };
    void run[action]();
    void trackEvent(event, {
      isLocationGranted: isGranted,
      punchWindow,
      locationRestrictionKey: policy,
      trackerStatus: state.status,
    });
  };

  // A policy that forbids punching disables the buttons but leaves them visible. The sheet's
  // header reuses the footer's badge, so both show the same status.
  return (
    <>
      {restriction ? (
        <TimeTrackerCardButtons
          config={buttonConfig}
          isDisabled={policy === RestrictionConfigEnum.NOT_ALLOWED}
          pending={pending}
          counted={counted}
          onPress={press}
        />
      ) : (
        <TimeTrackerRetryButton hasFailed={hasFailed} isLoading={isFetching} onPress={onRetry} />
      )}
      <TimeTrackerFooter
        config={footerConfig}
        isLoading={isLoading}
        onStatusPress={runAndTrack(HomeEvents.TrackerStatusClicked)}
        onLinkPress={runAndTrack(HomeEvents.TrackerLocationsClicked)}
      />
      <TimeTrackerLocationsModal
        ref={sheet}
        restriction={restriction}
        punchWindow={punchWindow}
        nearestLocation={nearest}
        locationsCount={locationsCount}
        headerChildren={<TimeTrackerStatusBadge badge={footerConfig.badge} isLoading={isLoading} />}
      />
    </>
  );
}
