import { StyleSheet, View, type ViewProps } from 'react-native';

const styles = StyleSheet.create({ box: { direction: 'ltr' } });

/** Lays out left to right in every language: for codes and addresses. */
export const LeftToRight = ({ style, ...others }: ViewProps) => (
  <View {...others} style={[styles.box, style]} />
);
