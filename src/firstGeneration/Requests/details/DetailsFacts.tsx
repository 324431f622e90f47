/*
 * Turns request properties into lines and draws them one below another. The items go through
 * useCardLines, and the line at each index is paired with the item at the same index, so the
 * pairing needs one line per item in unchanged order. Fact then picks the rendering: a card line,
 * an icon with label and value, or a day count above two date boxes.
 */
import { StyleSheet, View } from 'react-native';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { useTranslation } from '@/i18n/useTranslation';
import type { RequestDetailsProperty } from '@/requests/details/properties/RequestDetailsProperty';
import type { PropertiesProps } from '@/requests/details/properties/RequestsV2DetailsPropertiesRenderer';
import { RequestDetailsLine, type RequestDetailsLineProps } from '../card/RequestDetailsLine';
import { useCardLines } from '../card/useCardLines';
import { DateBoxes } from './DateBoxes';
import { DetailSubItemView } from './DetailSubItemView';

/** The lines of a section, with separators between them. */
export function DetailsFacts({ items, containerStyle }: PropertiesProps) {
  const { theme } = useAppContext();
  return (
    <View style={[styles.list, containerStyle]}>
      {useCardLines(items).map(({ key, ...line }, index) => (
        <View key={key} style={styles.entry}>
          {index > 0 ? <View style={[styles.line, { backgroundColor: theme.BORDER }]} /> : null}
          <Fact property={items[index]} line={line} />
        </View>
      ))}
    </View>
  );
}

type FactProps = { property: RequestDetailsProperty | undefined; line: RequestDetailsLineProps };

function Fact({ property, line }: FactProps) {
  const { t } = useTranslation();
  const { Icon = 'detail', titleI18n: label = '', value, types, end, bottomContent } = line;
  // These three parts have no counterpart in the props given to DetailSubItemView, so such lines
  // keep the card's layout. The check comes first and therefore wins over a date range as well.
  if (types || end || bottomContent) return <RequestDetailsLine {...line} />;
  if (property?.type !== 'date-range') {
    return <DetailSubItemView Icon={Icon} label={label} value={value} />;
  }
  // With days 3 the value reads "3" and the translated word for days; 0 or a missing count leaves
  // it empty, while the date boxes stay.
  const { from, to, days } = property;
  return (
    <>
      <DetailSubItemView Icon={Icon} label={label} value={days ? `${days} ${t('days')}` : ''} />
      <DateBoxes from={from} to={to} />
    </>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  entry: { gap: 12 },
  // The separator starts below the text, not below the icon.
  line: { height: 1, marginStart: 28 },
});
