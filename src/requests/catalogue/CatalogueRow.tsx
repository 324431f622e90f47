/*
 * Draws one line of the catalogue list: either the heading of a section, or a pressable entry that
 * hands itself to `onPress`. One component takes both kinds of row and tells them apart by their
 * shape, so a single list can mix them. The placeholder is as high as the least height of an
 * entry, 48, so the list moves little when real rows replace it.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { TypographyWithHighlight } from '@/components/lists/TypographyWithHighlight/TypographyWithHighlight';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { Typography } from '@/design-system/Typography/Typography';
import type { CatalogueEntry, CatalogueHeader } from './getCatalogueSections';

type Props = {
  row: CatalogueHeader | CatalogueEntry;
  onPress: (entry: CatalogueEntry) => void;
};

export function CatalogueRow({ row, onPress }: Props) {
  const { theme } = useAppContext();
  // Only entries have `requestType`, so a row without it is a header. The check also narrows the
  // type: below it, `row` is a `CatalogueEntry` and may go to `onPress`.
  if (!('requestType' in row)) {
    return (
      <Typography variant="titleSmall" appearance="secondary" style={styles.header}>
        {row.label}
      </Typography>
    );
  }
  return (
    <Pressable
      role="button"
      aria-label={row.label}
      onPress={() => onPress(row)}
      style={({ pressed }) => [
        styles.entry,
        { borderColor: theme.BORDER },
        pressed && { backgroundColor: theme.GRAY50 },
      ]}
    >
      <TypographyWithHighlight item={row} variant="bodyLarge" style={styles.label} />
      <Icon icon={IconEnum.ChevronRight} size={4} appearance="tertiary" flipForRTL />
    </Pressable>
  );
}

export const CatalogueRowPlaceholder = () => (
  <View style={styles.awaited}>
    <Skeleton typographyVariant="bodyLarge" width="50%" borderRadius="l" />
  </View>
);

const styles = StyleSheet.create({
  header: { paddingTop: 20, paddingBottom: 4 },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 10,
    borderBottomWidth: 1,
  },
  label: { flex: 1 },
  awaited: { height: 48, justifyContent: 'center' },
});
