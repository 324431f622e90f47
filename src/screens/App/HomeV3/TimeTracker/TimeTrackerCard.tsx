/*
 * Loads the day's punch restriction and combines it with the break setting and a minute clock into
 * one tracker state. The status text, the counter and the buttons all work from this state. Until
 * there is data, a placeholder fills the upper part, while the lower part gets the query's flags
 * and its refetch, to offer a retry.
 */
import { keepPreviousData } from '@tanstack/react-query';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useMinuteTick } from '@/core/clock/clockTicks';
import { useAppSelector } from '@/core/store/useAppSelector';
import { usePunchRestrictionQuery } from '@/data/punch/punchRestrictionApi';
import { getTimeTrackerState } from '@/data/timeTracker/getTimeTrackerState';
import { getTimeTrackerStatusDescription } from '@/data/timeTracker/getTimeTrackerStatusDescription';
import { easeTransition } from '@/design-system/styles/easeTransition';
import { useBaseThemedStyles } from '@/design-system/styles/useBaseThemedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { motion } from '@/platform/motion';
import { keepTogether } from '@/utils/keepTogether';
import { TimeTrackerCardButtonAndFooter } from './TimeTrackerCardButtonAndFooter';
import { TimeTrackerCardCounter } from './TimeTrackerCardCounter';
import { TimeTrackerCardPlaceholder } from './TimeTrackerCardPlaceholder';
import { TimeTrackerStatusLine } from './TimeTrackerStatusLine';
import { useIsTrackerActive } from './useIsTrackerActive';

/**
 * Fades the background, the only colour here that changes when work begins or ends.
 */
const TRANSITION = easeTransition(300, 'backgroundColor');

/** Today's shift, updated every minute, with the buttons to punch. */
export function TimeTrackerCard({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const { themedStyles } = useBaseThemedStyles('TimeTrackerCard', ({ dimensions }) =>
    StyleSheet.create({ frame: { borderRadius: dimensions.comp.card.borderRadius } }),
  );
  // After midnight, the previous day stays until the new one has loaded, because a night shift goes
  // on.
  const query = usePunchRestrictionQuery(undefined, { placeholderData: keepPreviousData });
  // A gap anywhere in this chain, such as a user without an employee, counts as breaks being off.
  const areBreaksEnabled = useAppSelector(
    ({ authUser }) => authUser.employee?.organization?.shift_breaks_enabled ?? false,
  );
  const isActive = useIsTrackerActive();
  // Looks at the first record only. Missing data, an empty list and a record without shifts all
  // give false, and then no minute tick is requested.
  const hasShifts = Boolean(query.data?.shift_records[0]?.employee_shifts?.length);
  // One `now` is shared by the state, the text, the counter and the buttons, so that they can't
  // disagree when the minute changes.
  const now = useMinuteTick(isActive && hasShifts);
  const state = getTimeTrackerState(query.data, areBreaksEnabled, now);
  const { text, isDanger } = getTimeTrackerStatusDescription(state, t, now);
  // A break counts as working, so the background stays the same when one begins or ends.
  const isWorking = state.status === 'running' || state.status === 'on-break';
  // The data decides what is shown, not the error: if a refetch fails while data is present,
  // status and counter stay.
  return (
    <motion.View
      style={[
        styles.frame,
        themedStyles.frame,
        TRANSITION,
        isWorking && styles.working,
        containerStyle,
      ]}
    >
      <View style={styles.top}>
        {query.data ? (
          <>
            <TimeTrackerStatusLine>
              <Typography
                variant="titleMedium"
                appearance={isDanger ? 'stateDanger' : 'tertiary'}
                align="center"
              >
                {keepTogether(text)}
              </Typography>
            </TimeTrackerStatusLine>
            <TimeTrackerCardCounter state={state} now={now} isActive={isActive} />
          </>
        ) : (
          <TimeTrackerCardPlaceholder error={query.error} />
        )}
      </View>
      <TimeTrackerCardButtonAndFooter
        restriction={query.data}
        areBreaksEnabled={areBreaksEnabled}
        state={state}
        now={now}
        isActive={isActive}
        isFetching={query.isFetching}
        hasFailed={query.isError}
        onRetry={query.refetch}
      />
    </motion.View>
  );
}

/**
 * The last two digits are the alpha. The frame rests at 00, fully transparent, which gives the
 * transition a colour to start from; A3 is 163 of 255, about 64%.
 */
const styles = StyleSheet.create({
  frame: {
    borderWidth: 1,
    borderColor: '#00000014',
    backgroundColor: '#FFFFFF00',
    paddingVertical: 16,
  },
  working: { backgroundColor: '#FDFDFBA3' },
  top: { paddingHorizontal: 16 },
});
