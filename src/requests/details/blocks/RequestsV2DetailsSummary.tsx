/*
 * Stacks the employee's card, a separator and a list of property rows. It derives nothing itself:
 * the card reads `data.employee`, while the rows arrive ready-made in `items`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { Separator } from '@/design-system/Separator/Separator';
import { RequestEmployeeCard } from '../../lists/RequestEmployeeCard/RequestEmployeeCard';
import type { RequestDetailsProperty } from '../properties/RequestDetailsProperty';
import { RequestsV2DetailsPropertiesRenderer } from '../properties/RequestsV2DetailsPropertiesRenderer';

type Props = {
  data: RequestDetails;
  /**
   * Drawn as given, so the caller settles which facts appear and in what order.
   */
  items: readonly RequestDetailsProperty[];
  /**
   * Applied after the summary's own style, so it can override the gap of 16.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

/** The employee whom the request is about, and the main facts. */
export function RequestsV2DetailsSummary({ data, items, containerStyle }: Props) {
  return (
    <View style={[styles.summary, containerStyle]}>
      <RequestEmployeeCard employee={data.employee} />
      <Separator />
      <RequestsV2DetailsPropertiesRenderer items={items} />
    </View>
  );
}

const styles = StyleSheet.create({ summary: { gap: 16 } });
