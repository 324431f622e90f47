/*
 * Lists the environments by name and base address, and reports the name of the one that is
 * pressed. It changes nothing itself: `ThirdRouteView` does the switch and says when to show the
 * loader.
 */
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import type { EnvironmentValues } from '@/core/storage/Storage';
import { ActivityIndicator } from '@/design-system/ActivityIndicator/ActivityIndicator';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { LeftToRight } from '@/platform/direction/LeftToRight';

type Props = {
  /**
   * Gets the key in the table, which is also the name that is stored as the chosen environment.
   */
  onPress: (name: string) => void;
  /**
   * The loader takes the place of the rows, so a second environment can't be pressed during a
   * switch.
   */
  showLoader: boolean;
  environmentValues: EnvironmentValues;
};

/**
 * An empty table leaves just the heading, with no rows below it.
 */
export const SwitchEnv = ({ onPress, showLoader, environmentValues }: Props) => (
  <ScrollView contentContainerStyle={styles.page}>
    <Typography>Click from below option to change environment</Typography>
    {showLoader ? (
      <ActivityIndicator size="large" />
    ) : (
      Object.entries(environmentValues).map(([name, settings]) => (
        <Pressable key={name} role="button" onPress={() => onPress(name)}>
          <LeftToRight style={styles.row}>
            <Typography variant="labelMedium">{`- ${name}`}</Typography>
            <Typography variant="bodySmall" appearance="secondary">
              {/* The table comes from the remote settings, and an entry may be anything. */}
              {` ${settings?.BASE_URL ?? ''}`}
            </Typography>
          </LeftToRight>
        </Pressable>
      ))
    )}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { padding: 16, gap: 8, paddingBottom: 120 },
  row: { paddingVertical: 12, borderBottomWidth: 1, borderBottomColor: appColors.BORDER },
});
