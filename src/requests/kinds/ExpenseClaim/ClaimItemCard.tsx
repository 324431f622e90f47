import { Pressable, StyleSheet, View } from 'react-native';
import { formatAmountWithCurrencySymbol } from '@/data/finance/currencies';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { showDay } from '../../form/formDays';
import type { ClaimValue } from './claimItems';
import { ItemFiles } from './ItemFiles';

type Props = {
  item: ClaimValue;
  title?: string;
  currencyCode: string;
  change: (changes: Partial<ClaimValue>) => void;
  onPress: () => void;
};

/** A listed expense; a press opens it. */
export function ClaimItemCard({ item, title, currencyCode, change, onPress }: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const amount = Number(item.amount || Number.NaN);
  const rows = [
    [drawings.title, t('itemName'), item.name],
    [drawings.calendar, t('date'), showDay(item.day)],
    [
      drawings.coins,
      t('label.input.amount'),
      formatAmountWithCurrencySymbol(Number.isNaN(amount) ? item.amount : amount, currencyCode),
    ],
  ] as const;
  return (
    <View style={[styles.card, { borderColor: theme.BORDER }]}>
      <Pressable
        role="button"
        aria-label={[title, item.name].filter(Boolean).join(', ')}
        onPress={onPress}
        style={({ pressed }) => [styles.rows, pressed && styles.pressed]}
      >
        {title ? <Typography variant="labelMedium">{title}</Typography> : null}
        {rows.map(([icon, label, value]) => (
          <View key={label} style={styles.row}>
            <IconCreator Icon={icon} size={18} color={theme.GRAY500} />
            <Typography appearance="secondary" style={styles.label}>
              {label}
            </Typography>
            <Typography variant="labelMedium" numberOfLines={2} style={styles.value}>
              {value}
            </Typography>
          </View>
        ))}
        <Typography appearance="tertiary">{item.description}</Typography>
      </Pressable>
      <ItemFiles item={item} change={change} isListed />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 12, borderWidth: 1, borderRadius: 12 },
  rows: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flexGrow: 1, flexShrink: 0 },
  value: { flexShrink: 1 },
  pressed: { opacity: 0.6 },
});
