import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/design-system/Button/Button';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import type { TimeTrackerButtonConfig } from './getTimeTrackerButtonConfig';
import { TRACKER_ACTIONS, type TrackerActionType } from './trackerActions';

type Props = {
  config: TimeTrackerButtonConfig;
  isDisabled: boolean;
  /** The press that is under way. */
  pending: TrackerActionType | undefined;
  onPress: (action: TrackerActionType) => void;
};

export function TimeTrackerCardButtons({ config, isDisabled, pending, onPress }: Props) {
  const { t } = useTranslation();
  const { primary, secondary, isOptional } = config;

  const getProps = (action: TrackerActionType): ButtonProps => {
    const isPending = action === pending;
    return {
      iconLeading: TRACKER_ACTIONS[action].icon,
      accessibilityLabel: t(TRACKER_ACTIONS[action].label),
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
        text={t(TRACKER_ACTIONS[primary].label)}
        // An arrow follows the direction of reading; the sign for starting is the same everywhere.
        flipIconLeadingForRTL={primary === 'punch_out'}
        style={layoutSharedStyles.flex}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: layoutPadding, marginTop: 16 },
});
