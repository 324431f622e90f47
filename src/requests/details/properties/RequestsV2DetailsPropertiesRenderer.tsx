/*
 * Lays out the facts of a request as rows. The exported component uses the list that the details
 * look provides, or else the default one, which makes a row for each property. A row gets its
 * value from `renderRequestDetailsProperty` and checks whether the result is a text, which it
 * styles, or an element, which it places as it is. A warning puts the value in a column with a
 * badge below it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FACT_GAP, FactRow } from '@/components/lists/FactRow/FactRow';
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

/** A list of facts, each with its label at the start of the row and its value at the end. */
export function RequestsV2DetailsPropertiesRenderer(props: PropertiesProps) {
  const { Properties = DefaultProperties } = useDetailsLook();
  return <Properties {...props} />;
}

/**
 * The React key is the `id`, else the `label`, else the `labelKey`, so two rows with the same
 * label need different ids.
 */
function DefaultProperties({ items, containerStyle }: PropertiesProps) {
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
  // The property's own warning wins over the general one for a policy exception. An empty
  // `warningText` counts as none.
  const warning =
    property.warningText || (isPolicyException ? t('communication.policy_exception') : '');
  const value = renderRequestDetailsProperty(property, t);
  // Strings, numbers and undefined count as texts. Elements are objects, and so is null by
  // `typeof`, so both are passed on as children.
  const isText = typeof value !== 'object';
  const name = (label ?? (labelKey ? t(labelKey) : '')).trim();
  if (isText && !warning) return <FactRow label={name} value={String(value ?? '')} />;
  if (!warning) return <FactRow label={name}>{value}</FactRow>;
  return (
    <FactRow label={name}>
      <View style={styles.doubted}>
        {isText ? (
          <Typography variant="labelMedium" align="right">
            {value}
          </Typography>
        ) : (
          value
        )}
        <Badge appearance="warning" iconLeading={IconEnum.TriangleExclamation} text={warning} />
      </View>
    </FactRow>
  );
}

const styles = StyleSheet.create({
  list: { gap: FACT_GAP },
  doubted: { flexShrink: 1, alignItems: 'flex-end', gap: 4 },
});
