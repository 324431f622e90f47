import { StyleSheet, View } from 'react-native';
import type { PunchAction } from '@/data/punch/awaitedPunch';
import { useChangeRest } from '@/data/punch/useChangeRest';
import { Button, type ButtonProps } from '@/design-system/Button/Button';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { CountedPunch } from './CountedPunch';
import { getAction } from './getPunchOffer';
import type { TimeTrackerButtonConfig, TrackerButtonSpec } from './getTimeTrackerButtonConfig';

type Props = {
  config: TimeTrackerButtonConfig;
  isDisabled: boolean;
  /** The pressed action while it is being prepared and sent. */
  pending: PunchAction | undefined;
  /** An action that the service has just accepted. */
  counted: PunchAction | undefined;
  onPress: (action: PunchAction) => void;
};

export function TimeTrackerCardButtons(props: Props) {
  const { config, isDisabled, pending, counted, onPress } = props;
  const { primary, secondary, isOptional } = config;
  const isResting = useChangeRest([secondary, primary].map((one) => one && getAction(one)).join());
  // The next button would appear in the same place, where a second press could hit it.
  if (counted) return <CountedPunch press={counted} style={styles.place} />;

  const getProps = (button: TrackerButtonSpec): ButtonProps => {
    const action = getAction(button);
    const isPending = action === pending;
    return {
      iconLeading: button.icon,
      accessibilityLabel: button.accessibilityLabel,
      loading: isPending,
      // The pressed button isn't disabled, so that it keeps its colours. Further presses are
      // ignored.
      disabled: isDisabled || isResting || (pending !== undefined && !isPending),
      onPress: () => onPress(action),
    };
  };

  return (
    <View style={[styles.place, styles.row]}>
      {secondary && <Button {...getProps(secondary)} variant="secondary" />}
      <Button
        {...getProps(primary)}
        key={getAction(primary)}
        variant={isOptional ? 'secondary' : 'primary'}
        text={primary.text}
        // The arrow for punching out follows the reading direction. The "play" icon is never
        // mirrored.
        flipIconLeadingForRTL={primary.actionType === 'punch_out'}
        style={layoutSharedStyles.flex}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { marginHorizontal: layoutPadding, marginTop: 16 },
  row: { flexDirection: 'row', gap: 8 },
});
