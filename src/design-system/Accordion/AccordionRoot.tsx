/*
 * Keeps the list of open items and shares it, with the look and the toggle, through the
 * accordion's context. The list lives in this component's state or, with `value` and `setValue`,
 * in the parent. A header calls `toggleItemOpen`, `toggleOpenItem` works out the next list, and
 * the following render hands it down to the items.
 */
import { Children, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { t } from '@/i18n/i18n';
import { layoutSharedStyles } from '../styles/layoutSharedStyles';
import { AccordionProvider } from './AccordionContext';
import {
  ACCORDION_DEFAULT_SIZE,
  ACCORDION_DEFAULT_TYPE,
  ACCORDION_DEFAULT_VARIANT,
  type AccordionSize,
  type AccordionType,
  type AccordionVariant,
} from './accordionOptions';
import { getInitialOpenItems, type OpenItems, toggleOpenItem } from './openItems';
import { useAccordionThemedStyles } from './useAccordionThemedStyles';

type Props = ViewProps & {
  size?: AccordionSize;
  variant?: AccordionVariant;
  type?: AccordionType;
  disabled?: boolean;
  /** Whether the open section of a "single" accordion can be closed without opening another. */
  collapsible?: boolean;
  defaultValue?: string | readonly string[];
  onValueChange?: (openItems: OpenItems) => void;
  /** The open sections, when the parent keeps them as state (with `setValue`). */
  value?: OpenItems;
  setValue?: (update: (current: OpenItems) => OpenItems) => void;
};

const styles = StyleSheet.create({ lastItem: { borderBottomWidth: 0 } });

export function AccordionRoot({
  size = ACCORDION_DEFAULT_SIZE,
  variant = ACCORDION_DEFAULT_VARIANT,
  type = ACCORDION_DEFAULT_TYPE,
  disabled = false,
  collapsible = true,
  defaultValue,
  onValueChange,
  value,
  setValue,
  style,
  children,
  ...others
}: Props) {
  const { themedStyles } = useAccordionThemedStyles();
  // Computed on the first render only, so a later change of `defaultValue` or `type` doesn't touch
  // the list.
  const [ownItems, setOwnItems] = useState(() => getInitialOpenItems(defaultValue, type));
  // `value` and `setValue` belong together: the list that is shown and the list that is updated
  // must be the same one.
  const openItems = value ?? ownItems;
  const update = setValue ?? setOwnItems;

  const toggleItemOpen = (item: string) => {
    const rules = { type, collapsible };
    const next = toggleOpenItem(openItems, item, rules);
    // The same array means that the rules refused the change, as for the open section when
    // `collapsible` is false. Then neither the state nor the listener hears of it.
    if (next === openItems) return;
    // Worked out again from the current list, so that two toggles before the next render both
    // count: from an empty "multiple" list, `a` and then `b` give `['b', 'a']`.
    update((current) => toggleOpenItem(current, item, rules));
    onValueChange?.(next);
  };

  // `toArray` drops null, undefined and booleans. A child left out by a condition thus gets no
  // empty wrapper, and the last index belongs to an item that is drawn.
  const items = Children.toArray(children);
  return (
    <AccordionProvider value={{ size, variant, type, openItems, disabled, toggleItemOpen }}>
      <View
        accessibilityLabel={t('screen_reader.accordion')}
        {...others}
        style={[themedStyles[`${variant}Root`], layoutSharedStyles.overflowHidden, style]}
      >
        {items.map((item, index) => (
          <View
            key={index}
            style={[themedStyles[`${variant}Item`], index === items.length - 1 && styles.lastItem]}
          >
            {item}
          </View>
        ))}
      </View>
    </AccordionProvider>
  );
}
