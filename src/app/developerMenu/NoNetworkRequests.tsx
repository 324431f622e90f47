/*
 * Fills the empty list of calls with one of two messages. If a method is selected, the filter may
 * be the reason, so its name is shown with a button to reset it.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { Typography } from '@/design-system/Typography/Typography';
import { SimpleIcon } from './SimpleIcon';

/**
 * `onReset` clears the method only; the search text stays in the parent.
 */
type Props = { method?: string; onReset: () => void };

export function NoNetworkRequests({ method, onReset }: Props) {
  // An empty string counts as no method, as undefined does.
  if (method) {
    return (
      <View style={styles.box}>
        <Typography>{`No ${method} requests found`}</Typography>
        <Button variant="secondary" size="s" text="Reset Filter" onPress={onReset} />
      </View>
    );
  }
  // The slash is a text of its own beside the icon, and together they form the picture.
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <SimpleIcon name="wifi" size={32} />
        <Typography variant="headlineMedium" appearance="tertiary">
          /
        </Typography>
      </View>
      <Typography variant="titleMedium">No network requests found</Typography>
      <Typography appearance="secondary" align="center">
        Network requests will appear here as they occur
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 12, paddingVertical: 48 },
  row: { flexDirection: 'row', alignItems: 'center' },
});
