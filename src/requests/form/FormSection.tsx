import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FIELD_GAP } from '@/design-system/Field/errorLine';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Room } from '@/design-system/Room/Room';
import { Typography } from '@/design-system/Typography/Typography';

type Props = {
  title?: string;
  children: ReactNode;
  /**
   * Some of the fields depend on a response. The section keeps its height if fewer fields come than
   * there were placeholders.
   */
  isAwaited?: boolean;
  /** Fills the rest of the screen if no section follows. */
  isGrowing?: boolean;
};

export function FormSection({ title, children, isAwaited = false, isGrowing = false }: Props) {
  const { theme } = useAppContext();
  return (
    <Room
      isAwaited={isAwaited}
      style={[styles.section, isGrowing && styles.growing, { backgroundColor: theme.WHITE }]}
    >
      {title ? <Typography variant="titleSmall">{title}</Typography> : null}
      {children}
    </Room>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: layoutPadding, paddingVertical: 20, gap: FIELD_GAP },
  growing: { flexGrow: 1 },
});
