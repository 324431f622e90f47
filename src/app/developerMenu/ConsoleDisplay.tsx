/*
 * Shows the console lines recorded by `captureConsole`, with a button that empties them. The lines
 * live in the `useConsoleLines` store and not here, so they outlast this view.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { LeftToRight } from '@/platform/direction/LeftToRight';
import { clearConsoleLines, useConsoleLines } from './consoleLines';

export function ConsoleDisplay() {
  // The store replaces the array at each flush and never changes it in place, so this selection
  // renders again once per batch. With three lines the keys run 3, 2, 1 from the top, and a fourth
  // line gets key 4.
  const lines = useConsoleLines((console) => console.lines);
  return (
    <View style={styles.page}>
      <Button variant="secondary" size="s" text="Clear Console Logs" onPress={clearConsoleLines} />
      <FlatList
        data={lines}
        // Counted from the oldest line, so that keys stay the same when new lines are added on top.
        keyExtractor={(_, index) => String(lines.length - index)}
        renderItem={({ item }) => (
          <LeftToRight style={styles.line}>
            <Typography variant="bodySmall" selectable>
              {item}
            </Typography>
          </LeftToRight>
        )}
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

/**
 * The space at the end lets the last line scroll clear of the overlay's close button.
 */
const styles = StyleSheet.create({
  page: { flex: 1, padding: 16, gap: 8 },
  list: { paddingBottom: 120 },
  line: { paddingVertical: 6, borderBottomWidth: 1, borderBottomColor: appColors.BORDER },
});
