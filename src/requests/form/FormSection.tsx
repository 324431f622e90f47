import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Typography } from '@/design-system/Typography/Typography';

/** Fields of a request's form that belong together. */
export function FormSection({ title, children }: { title?: string; children: ReactNode }) {
  const { theme } = useAppContext();
  return (
    <View style={[styles.section, { backgroundColor: theme.WHITE }]}>
      {title ? <Typography variant="titleSmall">{title}</Typography> : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: layoutPadding, paddingVertical: 20, gap: 16 },
});
