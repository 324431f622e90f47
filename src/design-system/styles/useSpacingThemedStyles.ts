/*
 * Offers a gap style taken from the theme's spacing scale.
 */
import { useBaseThemedStyles } from './useBaseThemedStyles';

export const useSpacingThemedStyles = () =>
  useBaseThemedStyles('Spacing', ({ dimensions }) => ({
    gqp4: { gap: dimensions.sys.spacing[4] },
  }));
