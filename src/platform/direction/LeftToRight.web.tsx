import { View, type ViewProps } from 'react-native';

/** The attribute and not the style: `start` and `end` below follow only the attribute. */
const leftToRight = { dir: 'ltr' };

export const LeftToRight = (props: ViewProps) => <View {...props} {...leftToRight} />;
