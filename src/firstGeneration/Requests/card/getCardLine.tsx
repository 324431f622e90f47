/*
 * Turns a request's property into the props of one line. getCardLine works out title, key and
 * icon, and getContent picks, by the property's type, the slot that is filled: plain value, badge
 * texts, an element at the end or content below. Translation and money formatting come in as
 * functions, so nothing here calls a hook.
 */
import type { Translate } from '@/i18n/i18n';
import type { RequestDetailsProperty } from '@/requests/details/properties/RequestDetailsProperty';
import { writeRequestDetailsProperty } from '@/requests/details/properties/writeRequestDetailsProperty';
import { UserInfoView } from '../../widgets/UserInfoView/UserInfoView';
import { writeMinutes } from '../details/writeMinutes';
import { getLineIcon } from './getLineIcon';
import { LinkedRequest } from './LinkedRequest';
import type { RequestDetailsLineProps } from './RequestDetailsLine';

export type WriteMoney = (
  amount: number | string | null | undefined,
  currencyCode?: string | null,
) => string;

type Content = Pick<RequestDetailsLineProps, 'value' | 'types' | 'end' | 'bottomContent'>;

function getContent(
  property: RequestDetailsProperty,
  t: Translate,
  writeMoney: WriteMoney,
): Content {
  switch (property.type) {
    case 'badges':
      // An empty list would leave the line blank, so it reads '--' instead.
      return property.badges.length > 0
        ? { types: property.badges.map(({ text }) => text) }
        : { value: '--' };
    case 'badge':
      // An empty badgeText falls through to badgeTextKey; with neither, one empty text remains.
      return {
        types: [property.badgeText || (property.badgeTextKey ? t(property.badgeTextKey) : '')],
      };
    case 'status-badge':
      return { types: [property.status ?? ''] };
    case 'person':
      // Without a person the line keeps only its icon and title.
      return property.value
        ? { bottomContent: <UserInfoView hideRightSection employee={property.value} /> }
        : {};
    case 'money':
      return { value: writeMoney(property.value, property.currencyCode) };
    case 'element':
      return { end: property.element };
    case 'linked-request':
      return { end: <LinkedRequest {...property} /> };
    case 'duration':
      return { value: writeMinutes(property.value) };
    case 'copyable-text':
      return { value: property.value };
    default:
      return { value: writeRequestDetailsProperty(property, t) };
  }
}

/** Converts a property of a request into a line for this generation's cards and sections. */
export function getCardLine(
  property: RequestDetailsProperty,
  t: Translate,
  writeMoney: WriteMoney,
): RequestDetailsLineProps & { key: string } {
  // label wins over labelKey, even when it is an empty string.
  const { id, label, labelKey } = property;
  // Some translations begin with a space, which would indent their line.
  const titleI18n = (label ?? (labelKey ? t(labelKey) : '')).trim();
  // Lines without an id are keyed by title, so two of them in one list need different titles.
  return {
    key: id ?? titleI18n,
    Icon: getLineIcon(property),
    titleI18n,
    ...getContent(property, t, writeMoney),
  };
}
