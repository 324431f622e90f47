/*
 * Draws one asset of an employee as a heading followed by rows for its status and dates, and
 * offers a matching placeholder for the time of loading. Both are plain views of what they are
 * given and share one style sheet. Optional parts are left out when their value is missing, so the
 * height of an asset varies.
 */
import { StyleSheet, View } from 'react-native';
import { DetailRowItem } from '@/components/lists/DetailRowItem/DetailRowItem';
import { DetailRowSkeletons } from '@/components/lists/DetailRowItem/DetailRowSkeleton';
import type { EmployeeAsset } from '@/data/profile/EmployeeAsset';
import { appColors } from '@/design-system/palette/appColors';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { formatDay } from '@/utils/dateFormats';
import { keepLeftToRight } from '@/utils/keepLeftToRight';

export function AssetItem({ item }: { item: EmployeeAsset }) {
  const { t } = useTranslation();
  const { asset, status, status_i18n, allocation_date, deallocation_date, comment } = item;
  // Joins only the parts that exist: brand 'X' and serial number 'A12' give 'X - A12', the number
  // alone gives 'A12'. With neither, the result is an empty string and the line below the name is
  // left out.
  const model = [asset?.brand, asset?.serial_number].filter(Boolean).join(' - ');
  // `isLast` must stay in step with the optional parts below each row. The allocation date is last
  // only if neither a deallocation date nor a comment follows, and the deallocation date is last
  // only if no comment does. Anything added at the end has to enter both conditions. The status is
  // compared in lower case, so 'Returned' and 'returned' both give the success colour, and a
  // missing one gives the info colour.
  return (
    <View>
      <View style={styles.header}>
        <Typography variant="titleMedium" numberOfLines={1}>
          {asset?.name_i18n || t('asset')}
        </Typography>
        {model ? (
          <Typography variant="bodySmall" appearance="tertiary">
            {keepLeftToRight(model)}
          </Typography>
        ) : null}
      </View>
      <DetailRowItem
        title={t('status')}
        badge={{
          text: status_i18n ?? '-',
          appearance: status?.toLowerCase() === 'returned' ? 'success' : 'info',
        }}
      />
      <DetailRowItem
        title={t('allocation_date')}
        value={formatDay(allocation_date)}
        isLast={!deallocation_date && !comment}
      />
      {deallocation_date ? (
        <DetailRowItem
          title={t('deallocation_date')}
          value={formatDay(deallocation_date)}
          isLast={!comment}
        />
      ) : null}
      {comment ? (
        <>
          <Typography appearance="secondary">{t('reason')}</Typography>
          <Typography variant="bodySmall" appearance="tertiary" style={styles.comment}>
            {comment}
          </Typography>
        </>
      ) : null}
    </View>
  );
}

/** Shown in place of an asset while the list loads. */
export const AssetPlaceholder = () => (
  <View style={styles.placeholder}>
    <View style={styles.bars}>
      <Skeleton typographyVariant="titleMedium" borderRadius="l" style={styles.name} />
      <Skeleton typographyVariant="bodySmall" borderRadius="l" style={styles.model} />
    </View>
    <DetailRowSkeletons rows={2} />
  </View>
);

/**
 * `name` and `model` size the bars of the placeholder only. The real texts don't use them.
 */
const styles = StyleSheet.create({
  placeholder: { marginBottom: 24 },
  name: { width: '40%' },
  model: { width: '60%' },
  header: { marginBottom: 16 },
  bars: { gap: 4, marginBottom: 12 },
  comment: {
    marginTop: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: appColors.GRAY_BORDER,
  },
});
