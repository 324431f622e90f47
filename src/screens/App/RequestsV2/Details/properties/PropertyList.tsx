/*
 * Draws request facts as rows of label and value. The list resolves the label, asks a switch over
 * the property's type for the value, and then either places an element as it is or wraps plain
 * text in typography.
 */
import { StyleSheet, View } from 'react-native';
import { Badge } from '@/design-system/Badge/Badge';
import { Typography } from '@/design-system/Typography/Typography';
import type { Translate } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { DATE_FORMAT, DATE_TIME_FORMAT, formatInEnglish } from '@/utils/dateFormats';
import { getHomeLeaveItemFormattedDateString } from '@/utils/dateRanges';
import type { RequestDetailsProperty } from './RequestDetailsProperty';

/**
 * Returns text, a number, an element or an empty value, so callers have to tell elements from text
 * before they draw.
 */
export function renderRequestDetailsProperty(property: RequestDetailsProperty, t: Translate) {
  switch (property.type) {
    case 'text':
      return property.value;
    case 'days':
      // Rounds to one decimal: 1.26 becomes 12.6, then 13, then 1.3. Missing days count as 0.
      return t('label.count_of_days', { count: Math.round((property.value ?? 0) * 10) / 10 });
    case 'date':
      // `&&` hands a missing date back unformatted, so the formatter isn't called with null or
      // undefined.
      return property.value && formatInEnglish(property.value, DATE_FORMAT);
    case 'date-time':
      return property.value && formatInEnglish(property.value, DATE_TIME_FORMAT);
    case 'date-range':
      return getHomeLeaveItemFormattedDateString(property.from, property.to);
    case 'person':
      return property.value?.name;
    case 'badge':
      return <Badge text={property.badgeText ?? ''} appearance={property.badgeAppearance} />;
    case 'status-badge':
      return <Badge text={property.status_i18n ?? ''} />;
  }
}

/** Facts below each other, each with its label at the start and its value at the end. */
export function PropertyList({ items }: { items: readonly RequestDetailsProperty[] }) {
  const { t } = useTranslation();
  return (
    <View style={styles.list}>
      {items.map((property) => {
        // A ready `label` wins over `labelKey`.
        const label = property.label ?? (property.labelKey ? t(property.labelKey) : '');
        const value = renderRequestDetailsProperty(property, t);
        // Without an `id` the label is the key, so rows with the same label need ids. Badges are
        // objects and stand outside the typography; null is an 'object' for `typeof` too and draws
        // nothing.
        return (
          <View key={property.id ?? label} style={styles.row}>
            <Typography variant="bodyMedium" appearance="tertiary">
              {label}
            </Typography>
            {typeof value === 'object' ? (
              value
            ) : (
              <Typography variant="labelMedium" align="right" style={styles.value}>
                {value}
              </Typography>
            )}
          </View>
        );
      })}
    </View>
  );
}

/**
 * `flexShrink` makes a long value wrap within the row.
 */
const styles = StyleSheet.create({
  list: { gap: 24 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  value: { flexShrink: 1 },
});
