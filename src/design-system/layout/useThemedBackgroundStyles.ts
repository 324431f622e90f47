/*
 * Turns the theme's background colours into a flat style sheet whose names end in "BG".
 */
import { StyleSheet } from 'react-native';
import { useBaseThemedStyles } from '../styles/useBaseThemedStyles';
import type { BaseTokens } from '../tokens/types';

type Colors = BaseTokens['colors']['sys']['bg'];
/**
 * Mirrors the flattening below: the group name `state` is dropped and its members count as colours
 * themselves.
 */
export type BackgroundVariant = `${Exclude<keyof Colors, 'state'> | keyof Colors['state']}BG`;

/**
 * One background style for each system colour, such as "primaryBG", "pageBG" and
 * "successMidEmphasizeBG".
 */
export const useThemedBackgroundStyles = () =>
  useBaseThemedStyles('OWN-BG', ({ colors }) => {
    // `state` is a nested group, not a colour, so it is taken out and its members are merged in.
    const { state, ...plain } = colors.sys.bg;
    return StyleSheet.create(
      Object.fromEntries(
        Object.entries({ ...plain, ...state }).map(([name, backgroundColor]) => [
          `${name}BG`,
          { backgroundColor },
        ]),
      ) as Record<BackgroundVariant, { backgroundColor: string }>,
    );
  });
