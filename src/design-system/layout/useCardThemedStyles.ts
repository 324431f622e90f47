import { StyleSheet } from 'react-native';
import { useBaseThemedStyles } from '../styles/useBaseThemedStyles';

/** The border colour of `Card`, for other boxes. */
export const useCardThemedStyles = () =>
  useBaseThemedStyles('useCardThemedStyles', ({ colors }) =>
    StyleSheet.create({ container: { borderColor: colors.comp.card.default.border.default } }),
  );
