/*
 * Renders a single choice as rows with separators between them. A press on the radio reaches
 * `onSelect` through the group, a press on the label calls it directly, and both pass the item's
 * key. The caller holds the selection.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Field } from '@/design-system/Field/Field';
import { Radio } from '@/design-system/Radio/Radio';
import { RadioGroup } from '@/design-system/Radio/RadioGroup';
import { Separator } from '@/design-system/Separator/Separator';

type Item<Key> = {
  /**
   * Serves as the React key and as the radio's value, so it must be unique in the list.
   */
  key: Key;
  text: string;
  description?: string;
  /**
   * Has to block both ways of selecting: the radio is disabled and the label loses its press
   * handler. The whole row is dimmed, including `mark`.
   */
  disabled?: boolean;
  /** Rendered at the end of the row. */
  mark?: ReactNode;
};

type Props<Key> = {
  label: string;
  items: readonly Item<Key>[];
  /**
   * Undefined leaves all rows unselected.
   */
  selected: Key | undefined;
  onSelect: (key: Key) => void;
};

/** Radio buttons in a column. */
export const RadioButton = <Key extends string | number>({
  label,
  items,
  selected,
  onSelect,
}: Props<Key>) => (
  <RadioGroup value={selected} onChange={onSelect} accessibilityLabel={label}>
    {items.map(({ key, text, description, disabled = false, mark }, index) => (
      <Fragment key={key}>
        {index > 0 ? <Separator /> : null}
        <View style={[styles.row, disabled && styles.disabled]}>
          <Field
            label={text}
            description={description}
            onLabelPress={disabled ? undefined : () => onSelect(key)}
            style={styles.field}
          >
            <Radio value={key} disabled={disabled} />
          </Field>
          {mark}
        </View>
      </Fragment>
    ))}
  </RadioGroup>
);

/**
 * `field` starts from a width of 0 and grows, so it gets what `mark` leaves over and long text
 * wraps instead of pushing the mark out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 40 },
  field: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  // Disabled choices stay readable.
  disabled: { opacity: 0.75 },
});
