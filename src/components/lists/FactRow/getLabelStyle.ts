import { StyleSheet } from 'react-native';

/** A label with at most this many characters always fits into the minimum width of `styles.label`. */
const SHORT_LABEL = 14;

/** The style of a label beside a value: a long label wraps before the value does. */
export function getLabelStyle(label: string, hasIcon = false) {
  if (label.length <= SHORT_LABEL) return styles.shortLabel;
  return hasIcon ? styles.labelWithIcon : styles.label;
}

const styles = StyleSheet.create({
  // The label shrinks to its minimum width before the value does: an amount would otherwise be
  // broken before its currency.
  label: { flexShrink: 10_000, minWidth: '35%' },
  // The icon takes its room from the label.
  labelWithIcon: { flexShrink: 10_000, minWidth: '43%' },
  // A short label keeps its own width, and the value gets the rest.
  shortLabel: { flexShrink: 0 },
});
