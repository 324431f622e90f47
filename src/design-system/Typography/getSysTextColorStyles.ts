/*
 * Flattens one group of semantic colours into styles that set nothing but `color`.
 */
import { StyleSheet } from 'react-native';
import type { BaseTokens } from '../tokens/types';
import { capitalize } from '../utils/values';

type Colors = BaseTokens['colors']['sys']['text'];

/** Names of the colours for texts and icons. */
export type Appearance =
  Exclude<keyof Colors, 'state'> | `state${Capitalize<keyof Colors['state']>}`;

export type AppearanceStyles = Record<Appearance, { color: string }>;

export function getSysTextColorStyles(group: 'text' | 'icon', tokens: BaseTokens) {
  const { state, ...roles } = tokens.colors.sys[group];
  // Lifts the nested colours to the top level under prefixed names: `danger` becomes
  // `stateDanger`, as `Appearance` spells it.
  const states = Object.entries(state).map(([name, color]) => [`state${capitalize(name)}`, color]);
  const colors = [...Object.entries(roles), ...states];
  // `Appearance` is derived from the text group, and the cast assumes the same names for icons.
  return StyleSheet.create(
    Object.fromEntries(colors.map(([name, color]) => [name, { color }])),
  ) as AppearanceStyles;
}
