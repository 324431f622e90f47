/*
 * Builds a titled sheet whose content is a column of pressable rows, one for each option and
 * separated by lines. Everything except the options goes to `TitledSheet` unchanged, which opens
 * and closes the sheet by `isVisible`. A press on a row runs that option's handler and nothing
 * else, so the sheet stays open until the handler makes the owner set `isVisible` to false.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/design-system/Icon/Icon';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Separator } from '@/design-system/Separator/Separator';
import { Typography } from '@/design-system/Typography/Typography';
import { TitledSheet } from '../TitledSheet/TitledSheet';

export type MenuOption = {
  /** A member of `IconEnum`. */
  icon?: string;
  /**
   * Also the row's React key and its accessible name, so two options of one menu can't share a
   * label.
   */
  label: string;
  isDangerous?: boolean;
  /** Shown at the end of the row. */
  badge?: ReactNode;
  onPress: () => void;
};

type Props = {
  isVisible: boolean;
  title: string;
  /**
   * Has to set `isVisible` to false: the sheet opens on a change to true, so it couldn't open
   * again if the value stayed true.
   */
  onClose: () => void;
  options: readonly MenuOption[];
  isFixed?: boolean;
};

/** A sheet with a list of actions. Their handlers have to close it. */
export const MenuSheet = ({ options, ...sheet }: Props) => (
  <TitledSheet {...sheet}>
    <View role="menu" aria-label={sheet.title} style={styles.options}>
      {options.map((option, index) => (
        <View key={option.label}>
          {index > 0 ? <Separator /> : null}
          <Option {...option} />
        </View>
      ))}
    </View>
  </TitledSheet>
);

/**
 * The `aria-label` replaces the row's content for screen readers, so the text of a badge isn't
 * part of the name.
 */
const Option = ({ icon, label, isDangerous = false, badge, onPress }: MenuOption) => (
  <Pressable
    role="menuitem"
    aria-label={label}
    onPress={onPress}
    style={({ pressed }) => [styles.option, pressed && styles.pressed]}
  >
    {icon ? (
      <Icon icon={icon} size={6} appearance={isDangerous ? 'stateDanger' : 'primary'} />
    ) : null}
    <View style={styles.words}>
      <Typography variant="titleSmall" appearance={isDangerous ? 'stateDanger' : 'secondary'}>
        {label}
      </Typography>
      {badge}
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  options: { paddingHorizontal: layoutPadding },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 8,
  },
  // A badge wraps to the next line when it doesn't fit beside the label.
  words: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
  },
  pressed: { opacity: 0.6 },
});
