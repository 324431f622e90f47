import { StyleSheet, View, type ViewProps } from 'react-native';

const styles = StyleSheet.create({ box: { direction: 'ltr' } });

/** For what is read from the left in every language: codes, addresses. */
export const LeftToRight = ({ style, ...others }: ViewProps) => (
  <View {...others} style={[styles.box, style]} />
);
