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
  /** Some of its fields depend on an answer: the section keeps the room that it has until then. */
  isAwaited?: boolean;
  /** Takes what room is left, where a later section doesn't come. */
  isGrowing?: boolean;
};

/** Fields of a request's form that belong together. */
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
