import { StyleSheet } from 'react-native';
import { useBaseThemedStyles } from '../styles/useBaseThemedStyles';

/** The card's border for boxes that are no cards. */
export const useCardThemedStyles = () =>
  useBaseThemedStyles('useCardThemedStyles', ({ colors }) =>
    StyleSheet.create({ container: { borderColor: colors.comp.card.default.border.default } }),
  );
