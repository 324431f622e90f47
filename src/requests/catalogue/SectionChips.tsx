/*
 * Shows the catalogue's sections as a strip of small buttons, with the chosen one highlighted. A
 * press reports only the section's `labelKey`, which stays the same when the sections are computed
 * again.
 */
import { StyleSheet, View } from 'react-native';
import { Strip } from '@/components/lists/Strip/Strip';
import { Button } from '@/design-system/Button/Button';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import type { CatalogueSection } from './getCatalogueSections';

type Props = {
  sections: readonly CatalogueSection[];
  /**
   * Compared by identity, so it must be an object out of `sections` itself. An equal copy, or a
   * section from an earlier computation, would leave every chip unselected.
   */
  chosen: CatalogueSection | undefined;
  onChoose: (labelKey: string) => void;
};

export const SectionChips = ({ sections, chosen, onChoose }: Props) => (
  <View>
    <Strip contentContainerStyle={styles.row}>
      {sections.map((section) => (
        <Button
          key={section.labelKey}
          size="s"
          text={section.label}
          variant={section === chosen ? 'primary' : 'secondary'}
          accessibilityState={{ selected: section === chosen }}
          onPress={() => onChoose(section.labelKey)}
        />
      ))}
    </Strip>
  </View>
);

const styles = StyleSheet.create({
  row: { gap: 8, paddingHorizontal: layoutPadding, paddingBottom: 8 },
});
