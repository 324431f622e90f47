/*
 * Gives `Typography` its colour styles, built from the text group of the tokens.
 */
import { useBaseThemedStyles } from '../styles/useBaseThemedStyles';
import { getSysTextColorStyles } from './getSysTextColorStyles';

export const useTypographyAppearanceStyles = () =>
  useBaseThemedStyles('DS-Typography', (tokens) => getSysTextColorStyles('text', tokens));
