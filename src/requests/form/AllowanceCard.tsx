/*
 * Draws a card for one month with a title, the month's name, a row of figures and a line about the
 * monthly reset. It has no state and calculates nothing: the caller passes values that are already
 * text, and `date` only decides which month the badge shows. Whatever the caller nests goes below
 * a separator, which is left out together with empty children.
 */
import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { outlinedBox } from '@/design-system/layout/outlinedBox';
import { appColors } from '@/design-system/palette/appColors';
import { Separator } from '@/design-system/Separator/Separator';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { MONTH_YEAR_FORMAT } from '@/utils/dateFormats';

type Props = {
  title: string;
  /** Any day of the month. */
  date?: string;
  /**
   * The captions are also the React keys of the columns, so they must differ within one card.
   */
  figures: { value: string; caption: string }[];
  /** Rendered below the figures. */
  children?: ReactNode;
};

/** How many requests and hours a month still allows. */
export function AllowanceCard({ title, date, figures, children }: Props) {
  const { t } = useTranslation();
  // Without `date`, `dayjs(undefined)` is the present moment, so the badge shows the current
  // month. An empty string isn't treated that way: it gives an invalid date.
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Typography variant="labelLarge" style={styles.grow}>
          {title}
        </Typography>
        <View style={styles.month}>
          <Typography variant="labelSmall">{dayjs(date).format(MONTH_YEAR_FORMAT)}</Typography>
        </View>
      </View>
      <View style={styles.row}>
        {figures.map(({ value, caption }, index) => (
          <View key={caption} style={[styles.figure, index > 0 && styles.next]}>
            <Typography variant="titleMedium">{value}</Typography>
            <Typography variant="bodySmall" appearance="secondary">
              {caption}
            </Typography>
          </View>
        ))}
      </View>
      <View style={styles.row}>
        <Icon icon={IconEnum.ArrowsRotate} size={4} appearance="tertiary" />
        <Typography variant="bodySmall" appearance="tertiary" style={styles.grow}>
          {t('requests.my_requests.submit_excuse_request.monthly_allowance.monthly_reset')}
        </Typography>
      </View>
      {children ? (
        <>
          <Separator />
          {children}
        </>
      ) : null}
    </View>
  );
}

/**
 * `figure` stretches because `row` centres its items: the dividing line of `next` then runs along
 * the full height, even beside a taller column. `paddingStart` and `borderStartWidth` put the line
 * on the correct side in right-to-left layouts too.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    ...outlinedBox,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  grow: { flex: 1 },
  month: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: appColors.BORDER,
  },
  figure: { flex: 1, gap: 2, alignSelf: 'stretch' },
  next: { paddingStart: 16, borderStartWidth: 1, borderColor: appColors.BORDER },
});
