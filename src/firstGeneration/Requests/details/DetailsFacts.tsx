import { StyleSheet, View } from 'react-native';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import type { PropertiesProps } from '@/requests/details/properties/RequestsV2DetailsPropertiesRenderer';
import { RequestDetailsLine } from '../card/RequestDetailsLine';
import { useCardLines } from '../card/useCardLines';
import { DetailSubItemView } from './DetailSubItemView';

/** The facts of a section, with a line between two of them. */
export function DetailsFacts({ items, containerStyle }: PropertiesProps) {
  const { theme } = useAppContext();
  return (
    <View style={[styles.list, containerStyle]}>
      {useCardLines(items).map(({ key, ...line }, index) => (
        <View key={key} style={styles.entry}>
          {index > 0 ? <View style={[styles.line, { backgroundColor: theme.BORDER }]} /> : null}
          {line.types || line.bottomContent ? (
            <RequestDetailsLine {...line} />
          ) : (
            <DetailSubItemView
              Icon={line.Icon ?? 'detail'}
              label={line.titleI18n ?? ''}
              value={line.value}
            />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  entry: { gap: 12 },
  // It begins below the text.
  line: { height: 1, marginStart: 28 },
});
