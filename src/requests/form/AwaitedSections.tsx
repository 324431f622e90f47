/*
 * Lays an opaque sheet of grey placeholders over its parent, arranged in sections like real
 * fields. The fields underneath stay mounted.
 */
import { StyleSheet, View } from 'react-native';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { normalize } from '@/design-system/text/normalize';
import { FormSection } from './FormSection';

/** Placeholders that cover the fields of a form until it is known which ones it has. */
export function AwaitedSections() {
  const { theme } = useAppContext();
  return (
    <View style={[styles.cover, { backgroundColor: theme.BACKGROUND }]}>
      {SECTIONS.map((fields) => (
        <FormSection key={fields.length}>
          {fields.map((width) => (
            <View key={width} style={styles.field}>
              <Skeleton typographyVariant="labelMedium" borderRadius="s" style={{ width }} />
              <Skeleton borderRadius="m" style={styles.box} />
            </View>
          ))}
        </FormSection>
      ))}
    </View>
  );
}

/**
 * One list per section, one label width per field. The widths and the list lengths (3 and 2) are
 * also React keys, so neither may repeat among its siblings.
 */
const SECTIONS = [
  [120, 88, 144],
  [104, 72],
] as const;

/**
 * `overflow` cuts off placeholders that reach beyond a shorter parent.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, gap: 8, overflow: 'hidden' },
  field: { gap: 8 },
  box: { height: normalize(45) },
});
