/*
 * Shows one leave as a card with its type, status, dates and day counts. The state drives the
 * card: it picks the text and colour of the badge and decides whether the booked balance is shown.
 */
import { DetailRowItem } from '@/components/lists/DetailRowItem/DetailRowItem';
import { Card } from '@/design-system/Card/Card';
import { useTranslation } from '@/i18n/useTranslation';
import { formatDayAs } from '@/utils/dateFormats';
import { roundDays } from '@/utils/roundDays';

type Props = {
  state: 'running' | 'upcoming' | 'past';
  name: string | null | undefined;
  from: string | null | undefined;
  to: string | null | undefined;
  days: number | null | undefined;
  deducted: number | null | undefined;
  /** Days that are still booked. Not shown for past leaves, which have none. */
  booked?: number | null;
};

/** With two digits for the day, both dates are equally long and line up below each other. */
const format = (day: Props['from']) => formatDayAs(day, 'DD MMM, YYYY');

/**
 * A state is used both as a key here and as a translation key for the badge text, so a new one
 * needs an entry in both places.
 */
const APPEARANCES = { running: 'warning', upcoming: 'success', past: 'info' } as const;

export function LeaveItemV2({ state, name, from, to, days, deducted, booked }: Props) {
  const { t } = useTranslation();
  // A missing value becomes NaN through `Number(undefined)`, and `|| 0` turns a NaN result into 0.
  const count = (value: number | null | undefined) =>
    t('label.count_of_days', { count: roundDays(Number(value)) || 0 });
  // Also decides which row gets `isLast`: the deducted balance for past leaves, otherwise the
  // booked one.
  const hasBooking = state !== 'past';
  return (
    <Card>
      <DetailRowItem title={t('type')} value={name} />
      <DetailRowItem
        title={t('status')}
        badge={{ text: t(state), appearance: APPEARANCES[state] }}
      />
      <DetailRowItem
        title={t('duration')}
        value={`${format(from)} – ${format(to)}\n${count(days)}`}
        numberOfLines={3}
      />
      <DetailRowItem title={t('deducted_balance')} value={count(deducted)} isLast={!hasBooking} />
      {hasBooking && <DetailRowItem title={t('booked_balance')} value={count(booked)} isLast />}
    </Card>
  );
}
