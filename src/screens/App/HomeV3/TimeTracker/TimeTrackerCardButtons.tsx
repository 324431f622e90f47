import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/design-system/Button/Button';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import type { TimeTrackerButtonConfig, TrackerButtonSpec } from './getTimeTrackerButtonConfig';
import type { TrackerPress } from './usePunch';

type Props = {
  config: TimeTrackerButtonConfig;
  isDisabled: boolean;
  /** The press that is under way. */
  pending: TrackerPress | undefined;
  onPress: (action: TrackerPress) => void;
};

export function TimeTrackerCardButtons({ config, isDisabled, pending, onPress }: Props) {
  const { primary, secondary, isOptional } = config;

  const getProps = (button: TrackerButtonSpec): ButtonProps => {
    const action = button.actionType ?? 'record';
    const isPending = action === pending;
    return {
      iconLeading: button.icon,
      accessibilityLabel: button.accessibilityLabel,
      loading: isPending,
      // Keeps its colours while it works, so that one sees what was pressed; further presses are dropped.
      disabled: isDisabled || (pending !== undefined && !isPending),
      onPress: () => onPress(action),
    };
  };

  return (
    <View style={styles.row}>
      {secondary && <Button {...getProps(secondary)} variant="secondary" />}
      <Button
        {...getProps(primary)}
        variant={isOptional ? 'secondary' : 'primary'}
        text={primary.text}
        // An arrow follows the direction of reading; the sign for starting is the same everywhere.
        flipIconLeadingForRTL={primary.actionType === 'punch_out'}
        style={layoutSharedStyles.flex}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: layoutPadding, marginTop: 16 },
});
