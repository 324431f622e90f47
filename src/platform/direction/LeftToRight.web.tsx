import { View, type ViewProps } from 'react-native';

/**
 * The `dir` attribute instead of the style: `start` and `end` of the children follow only the
 * attribute.
 */
const leftToRight = { dir: 'ltr' };

export const LeftToRight = (props: ViewProps) => <View {...props} {...leftToRight} />;
