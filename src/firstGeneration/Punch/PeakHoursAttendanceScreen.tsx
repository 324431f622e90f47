/*
 * Brings together the restriction query, a clock and the punch flow to offer the one punch that is
 * due. The first shift record and the current time go through `getDuePunch`, whose `isIn` and
 * `isOut` decide whether the punch and excuse buttons or the single home button is shown. A press
 * on the punch button enters `usePunchFlow`, and the flow's `view` then selects which notice is
 * visible. Each notice closes itself by its own name.
 */
import { StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { AppModal } from '@/components/sheets/AppModal/AppModal';
import { useAppRestoredFromBackground } from '@/core/appState/appStateRestore';
import { useMinuteTick } from '@/core/clock/clockTicks';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getPath } from '@/core/telemetry/getPath';
import { isDeviceRefused } from '@/data/punch/isDeviceRefused';
import { RestrictionConfigEnum } from '@/data/punch/PunchRestriction';
import { usePunchRestrictionQuery } from '@/data/punch/punchRestrictionApi';
import { useChangeRest } from '@/data/punch/useChangeRest';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { usePageView } from '@/data/session/usePageView';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { LinearGradient } from '@/design-system/images/LinearGradient';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { appColors } from '@/design-system/palette/appColors';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import type { IsOffered } from '../data/punch/executePunch';
import { usePunchBlockQuery } from '../data/punch/punchBlockTimer';
import { getDuePunch } from '../start/getDuePunch';
import { getCurrentHourGradientColors, isNightShift } from '../start/peakHours';
import { LocationFetchErrorModal } from './LocationFetchErrorModal';
import { PeakHoursCard } from './PeakHoursCard';
import { PunchBlockedNotice } from './PunchBlockedNotice';
import { PunchNoticeSheet } from './PunchNoticeSheet';
import { usePunchFlow } from './usePunchFlow';

/**
 * Takes the place of a shift time that is missing or empty, since the fallback uses `||`. A start
 * of '' with an end of '6:00 PM' is shown as '12:00 AM' to '6:00 PM'.
 */
const MIDNIGHT = '12:00 AM';

/**
 * The screen on which the client starts during peak hours if a punch is due. It offers only that
 * punch.
 */
export default function PeakHoursAttendanceScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { paddingTopAdd8Horizontal, paddingBottom } = useSafeAreaStyles();
  const employeeId = useCurrentUser((employee) => employee?.id);
  usePageView('PeakHoursAttendanceScreen', getPath.PeakHoursAttendanceScreenPath, employeeId);
  // One value drives the greeting, the sky, the card and the due punch, so they can't disagree
  // about the hour. When it ticks, the due punch is worked out again without a new request.
  const now = useMinuteTick(true);
  const hour = now.hour();
  // Selects the greeting and also which time is named below it: the end of the shift in the
  // evening, otherwise its start.
  const isEvening = isNightShift(hour);
  // A failed reload keeps the earlier `data`, and the card stays. The failure message replaces it
  // only if there is an error and nothing has been loaded yet.
  const { data, error, refetch } = usePunchRestrictionQuery();
  // The employee may have punched at a terminal while the client was in the background.
  useAppRestoredFromBackground(() => void refetch());
  // During a block the button shows the countdown in place of its label, and the spinner is
  // suppressed so that the countdown stays readable.
  const { isBlocked, blockedTimeDisplay } = usePunchBlockQuery();
  const { view, punchLoading, isAwaited, punch, open, close } = usePunchFlow();
  // Both states lock the punch button. The excuse button is locked by `punchLoading` alone, so it
  // can still be used while a punch is merely awaited.
  const isBusy = punchLoading || isAwaited;
  const isForbidden = data?.punch_restriction_config?.key === RestrictionConfigEnum.NOT_ALLOWED;

  // Undefined while loading and also when the list is empty, so everything derived from it has to
  // cope with a missing day. Only the first record is considered.
  const day = data?.shift_records[0];
  const { shift, isIn, isOut } = getDuePunch(day, now);
  // Either flag is enough, because the punch that is due is the punch in or the punch out,
  // depending on the hour.
  const isDone = isIn || isOut;
  // The text changes from 'false' to 'true' once the punch is recorded, and the home button then
  // appears where the others were. While the rest lasts, the buttons of both branches are
  // disabled, so a second tap meant for the old button doesn't trigger the new one.
  const isResting = useChangeRest(String(isDone));
  const start = shift?.shift_start_time || MIDNIGHT;
  const end = shift?.shift_end_time || MIDNIGHT;
  // Goes along with the punch so that it can be judged against a fresh response. If the due punch
  // was made at a terminal meanwhile, `isIn` or `isOut` is true for the fresh record and the
  // answer is false. `now` is the time of the render in which the button was pressed, so both
  // readings concern the same due punch.
  const isStillDue: IsOffered = ({ shift_records: [fresh] }) => {
    const due = getDuePunch(fresh, now);
    return !due.isIn && !due.isOut;
  };
  // Serves the close button at the top as well as the home button shown after a punch.
  const goHome = () => {
    // This screen stays open below, because it still has to show how the punch ends.
    if (punchLoading) navigation.navigate('BottomTabs');
    // Otherwise home replaces it, so that "back" doesn't return here.
    else navigation.popTo('BottomTabs');
  };

  return (
    <View style={styles.screen}>
      <LinearGradient
        colors={getCurrentHourGradientColors(hour)}
        start={{ x: 0, y: 0 }}
        end={{ x: 0, y: 1 }}
        style={styles.sky}
      />
      <View style={[layoutSharedStyles.flex, paddingTopAdd8Horizontal, paddingBottom]}>
        <Button
          variant="secondary"
          iconLeading={IconEnum.Xmark}
          accessibilityLabel={t('label.close')}
          onPress={goHome}
          style={layoutSharedStyles.selfStart}
        />
        <View style={styles.content}>
          <View style={layoutSharedStyles.gap4}>
            <Typography variant="headlineSmall">
              {t(isEvening ? 'lebel.good_evening' : 'label.good_morning')}
            </Typography>
            <Typography variant="bodyLarge" appearance="secondary">
              {isEvening
                ? t('label.your_shift_ends_at_600_pm', { time: keepLeftToRight(end) })
                : t('label.your_shift_starts_at_800_am', { time: keepLeftToRight(start) })}
            </Typography>
          </View>
          {error && !data ? (
            <LoadFailure error={error} onRetry={refetch} isSmall />
          ) : (
            <PeakHoursCard now={now} start={start} end={end} isIn={isIn} isOut={isOut} />
          )}
        </View>
        {isDone ? (
          <Button
            testID="go-home-btn"
            variant="secondary"
            text={t('label.go_to_home-1')}
            disabled={isResting}
            onPress={goHome}
          />
        ) : (
          <View style={layoutSharedStyles.gap12}>
            <Button
              testID="record-punch-btn"
              text={
                isBlocked
                  ? t('label.countdown', { Countdown: blockedTimeDisplay })
                  : t('label.record_a_punch')
              }
              loading={isBusy && !isBlocked}
              disabled={isBusy || isBlocked || isResting}
              onPress={() => {
                // With NOT_ALLOWED no punch is sent, and the 'punch' view on this screen is the
                // blocked notice, not a punch dialog. Otherwise a refused device also ends the
                // press here without a punch. Both checks need `data`: before it has loaded,
                // `isForbidden` is false.
                if (isForbidden) open();
                else if (!isDeviceRefused(data)) void punch(isStillDue);
              }}
            />
            <Button
              testID="excuse-btn"
              variant="secondary"
              text={t('label.excuse_request')}
              disabled={punchLoading || isResting}
              onPress={() =>
                navigation.navigate('RequestSubmissionScreen', {
                  request_type: 'excuse',
                  user_id: employeeId,
                })
              }
            />
          </View>
        )}
      </View>
      <AppModal isVisible={view === 'punch'} onClose={() => close('punch')}>
        <PunchBlockedNotice onClose={() => close('punch')} />
      </AppModal>
      {(['done', 'fakeGps', 'outOfRange'] as const).map((notice) => (
        <PunchNoticeSheet
          key={notice}
          notice={notice}
          isVisible={view === notice}
          onClose={() => close(notice)}
        />
      ))}
      <LocationFetchErrorModal
        isVisible={view === 'locationError'}
        onClose={() => close('locationError')}
      />
    </View>
  );
}

/**
 * The sky is positioned absolutely and rendered first, so it takes no space in the layout and the
 * content is drawn over it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: appColors.WHITE },
  sky: { position: 'absolute', top: 0, start: 0, end: 0, height: '18%' },
  content: { flex: 1, gap: 24, paddingTop: 32 },
});
