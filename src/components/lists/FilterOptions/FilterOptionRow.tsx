/*
 * Lays out a control and its highlighted label as one pressable line. The caller passes the
 * control as `children` and gives `onPress` the same effect, so that it makes no difference where
 * the row is touched.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { UXTapZone } from '@/design-system/layout/layoutConstants';
import { Pressable } from '@/platform/pressable';
import {
  type HighlightedText,
  TypographyWithHighlight,
} from '../TypographyWithHighlight/TypographyWithHighlight';

type Props = { item: HighlightedText; onPress: () => void; children: ReactNode };

/** A checkbox or radio button with its label. The whole row can be pressed. */
export function FilterOptionRow({ item, onPress, children }: Props) {
  // The row itself is no stop for screen readers or the Tab key: the control inside has its own
  // accessibility label and would otherwise be hidden or reached twice.
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      hitSlop={UXTapZone}
      onPress={onPress}
      style={styles.filterItemRowStyle}
    >
      {children}
      <TypographyWithHighlight
        item={item}
        variant="labelMedium"
        appearance="tertiary"
        style={styles.label}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  filterItemRowStyle: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 16 },
  label: { flexShrink: 1 },
});
