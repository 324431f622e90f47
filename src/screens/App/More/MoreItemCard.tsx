import { StyleSheet } from 'react-native';
import { Card } from '@/design-system/Card/Card';
import { Icon } from '@/design-system/Icon/Icon';
import { Typography } from '@/design-system/Typography/Typography';
import type { EverythingItem } from './everythingItems';

type Props = { item: EverythingItem; onPress: () => void };

export function MoreItemCard({ item, onPress }: Props) {
  return (
    <Card
      interactive
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={item.label}
      style={item.featured ? styles.featured : styles.regular}
      contentWrapperStyle={styles.content}
    >
      <Icon icon={item.icon} size={8} />
      <Typography variant="labelMedium" appearance="secondary" align="center" numberOfLines={3}>
        {item.label}
      </Typography>
    </Card>
  );
}

const styles = StyleSheet.create({
  // Featured cards stand two to a row, regular ones three.
  featured: { flexGrow: 1, flexBasis: '46%', minHeight: 80 },
  regular: { flexGrow: 1, flexBasis: '28%', minHeight: 80 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 12,
    // On the smallest phones the longest word needs the full width of the card.
    paddingHorizontal: 0,
  },
});
