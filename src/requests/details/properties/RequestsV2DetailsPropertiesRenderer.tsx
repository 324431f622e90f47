import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Badge } from '@/design-system/Badge/Badge';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { useDetailsLook } from '../DetailsLook';
import type { RequestDetailsProperty } from './RequestDetailsProperty';
import { renderRequestDetailsProperty } from './renderRequestDetailsProperty';

export type PropertiesProps = {
  items: readonly RequestDetailsProperty[];
  containerStyle?: StyleProp<ViewStyle>;
};

/** Facts below each other, each with its label at the start and its value at the end. */
export function RequestsV2DetailsPropertiesRenderer(props: PropertiesProps) {
  const { Properties = TodaysProperties } = useDetailsLook();
  return <Properties {...props} />;
}

function TodaysProperties({ items, containerStyle }: PropertiesProps) {
  return (
    <View style={[styles.list, containerStyle]}>
      {items.map((property) => (
        <PropertyRow key={property.id ?? property.label ?? property.labelKey} property={property} />
      ))}
    </View>
  );
}

function PropertyRow({ property }: { property: RequestDetailsProperty }) {
  const { t } = useTranslation();
  const { label, labelKey, isPolicyException } = property;
  const warning =
    property.warningText || (isPolicyException ? t('communication.policy_exception') : '');
  const value = renderRequestDetailsProperty(property, t);
  const isText = typeof value !== 'object';
  const drawn = isText ? (
    <Typography variant="labelMedium" align="right" style={styles.value}>
      {value}
    </Typography>
  ) : (
    value
  );
  return (
    <View style={[styles.row, !isText && !warning && styles.centred]}>
      <Typography appearance="tertiary" style={styles.label}>
        {(label ?? (labelKey ? t(labelKey) : '')).trim()}
      </Typography>
      {warning ? (
        <View style={styles.marked}>
          {drawn}
          <Badge appearance="warning" iconLeading={IconEnum.TriangleExclamation} text={warning} />
        </View>
      ) : (
        drawn
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 24 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  centred: { alignItems: 'center' },
  // A long label gives way before a short value does.
  label: { flexShrink: 1, minWidth: '35%' },
  value: { flexShrink: 1 },
  marked: { flexShrink: 1, alignItems: 'flex-end', gap: 4 },
});
