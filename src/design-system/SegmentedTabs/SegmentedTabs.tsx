import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Button } from '../Button/Button';
import type { ButtonSize } from '../Button/buttonVariants';
import { layoutSharedStyles } from '../styles/layoutSharedStyles';
import { KeptClear } from '../Toast/KeptClear';

type Props<Id extends string | number> = {
  /** A tab with `hug` is as wide as its text, while the others share the rest of the row. */
  tabs: readonly { id: Id; label: string; hug?: boolean }[];
  activeTabId?: Id;
  onChange?: (id: Id) => void;
  stretch?: boolean;
  size?: ButtonSize;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  hug: { flexGrow: 0, flexShrink: 1 },
  stretch: { flexGrow: 1, flexShrink: 1 },
});

export function SegmentedTabs<Id extends string | number>({
  tabs,
  activeTabId,
  onChange,
  stretch = true,
  size = 'm',
  style,
}: Props<Id>) {
  return (
    // Tabs that don't fit, for example with an enlarged font, wrap to a second row instead of being
    // truncated.
    <KeptClear
      style={[layoutSharedStyles.row, layoutSharedStyles.wrap, layoutSharedStyles.gap8, style]}
    >
      {tabs.map(({ id, label, hug }) => (
        <Button
          key={id}
          size={size}
          text={label}
          textProps={{ numberOfLines: 1 }}
          variant={id === activeTabId ? 'primary' : 'secondary'}
          accessibilityState={{ selected: id === activeTabId }}
          style={stretch && !hug ? styles.stretch : styles.hug}
          onPress={() => onChange?.(id)}
        />
      ))}
    </KeptClear>
  );
}
