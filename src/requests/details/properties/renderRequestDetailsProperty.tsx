import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Badge } from '@/design-system/Badge/Badge';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import type { Translate } from '@/i18n/i18n';
import {
  DATE_FORMAT,
  DATE_TIME_FORMAT,
  formatInEnglish,
  MONTH_YEAR_FORMAT,
} from '@/utils/dateFormats';
import { getHomeLeaveItemFormattedDateString } from '@/utils/dateRanges';
import { keepLeftToRight, startRightToLeft } from '@/utils/keepLeftToRight';
import { getJobAndCode, getLocalizedFullName } from '@/utils/personNames';
import { getAttendanceDurationText } from './getAttendanceDurationText';
import { getStatusBadgeAppearance } from './getStatusBadgeAppearance';
import { getStatusLabel } from './getStatusLabel';
import type { RequestDetailsProperty } from './RequestDetailsProperty';
import { RequestsV2DetailsCopyableText } from './RequestsV2DetailsCopyableText';
import { RequestsV2DetailsLinkedRequestButton } from './RequestsV2DetailsLinkedRequestButton';
import { RequestsV2DetailsMoneyText } from './RequestsV2DetailsMoneyText';

/** What is no date is shown as it came. */
const write = (date: string | null | undefined, format: string) =>
  date && dayjs(date).isValid() ? formatInEnglish(date, format) : (date ?? '');

const toTenths = (value: number | string | null | undefined) =>
  Math.round(Number(value ?? 0) * 10) / 10;

function writeMonths(from: string, to: string): string {
  const [start, end] = [write(from, MONTH_YEAR_FORMAT), write(to, MONTH_YEAR_FORMAT)];
  return start === end ? start : `${start} - ${end}`;
}

/** The value of a property: a text for the list to draw, or an element that draws itself. */
export function renderRequestDetailsProperty(
  property: RequestDetailsProperty,
  t: Translate,
): ReactNode {
  switch (property.type) {
    case 'text':
      return property.value;
    case 'copyable-text':
      return <RequestsV2DetailsCopyableText value={property.value} />;
    case 'days':
      return t('label.count_of_days', { count: toTenths(property.value) });
    case 'months':
      return t('label.months_count', { count: toTenths(property.value) });
    case 'duration':
      return getAttendanceDurationText(property.value, t);
    case 'date':
      return keepLeftToRight(write(property.value, DATE_FORMAT));
    case 'date-time':
      return keepLeftToRight(write(property.value, DATE_TIME_FORMAT));
    case 'date-range': {
      const { from, to, days } = property;
      const range = getHomeLeaveItemFormattedDateString(from, to);
      if (days === undefined || days === null) return range;
      return startRightToLeft(`${range}\n${t('label.count_of_days', { count: toTenths(days) })}`);
    }
    case 'month-range':
      return keepLeftToRight(writeMonths(property.from, property.to));
    case 'person': {
      const { value } = property;
      return [getLocalizedFullName(value), getJobAndCode(value)].filter(Boolean).join('\n');
    }
    case 'badge': {
      const { badgeText, badgeTextKey, badgeAppearance = 'info' } = property;
      const text = badgeText || (badgeTextKey ? t(badgeTextKey) : '');
      return <Badge text={text} appearance={badgeAppearance} />;
    }
    case 'badges':
      return (
        <View style={styles.badges}>
          {property.badges.map(({ text, appearance }) => (
            <Badge
              key={text}
              text={text}
              appearance={appearance}
              variant={appearance ? 'primary' : 'secondary'}
            />
          ))}
        </View>
      );
    case 'status-badge':
      return (
        <Badge
          text={property.status_i18n || getStatusLabel(property.status, t)}
          appearance={getStatusBadgeAppearance(property.status)}
          iconLeading={property.isAutomation ? IconEnum.BoltLightning : undefined}
        />
      );
    case 'money':
      return (
        <RequestsV2DetailsMoneyText value={property.value} currencyCode={property.currencyCode} />
      );
    case 'linked-request':
      return (
        <RequestsV2DetailsLinkedRequestButton
          sequentialId={property.sequentialId}
          employeeId={property.employeeId}
        />
      );
  }
}

const styles = StyleSheet.create({
  badges: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 4,
    flexShrink: 1,
  },
});
