/*
 * Chooses how the value of a request property appears, by its `type`. Kinds with a look of their
 * own become elements, some of them separate components that load data or keep state. The
 * remaining kinds go to `writeRequestDetailsProperty` and come back as texts. `PropertyRow` tells
 * the two results apart with `typeof`, so the choice between a string and an element here also
 * decides who styles the value.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { Badge } from '@/design-system/Badge/Badge';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Typography } from '@/design-system/Typography/Typography';
import type { Translate } from '@/i18n/i18n';
import { getLocalizedFullName } from '@/utils/personNames';
import { getPhotoAddress } from '../../lists/RequestEmployeeCard/getPhotoAddress';
import { getStatusBadgeAppearance } from './getStatusBadgeAppearance';
import { getStatusLabel } from './getStatusLabel';
import type { RequestDetailsProperty } from './RequestDetailsProperty';
import { RequestsV2DetailsCopyableText } from './RequestsV2DetailsCopyableText';
import { RequestsV2DetailsLinkedRequestButton } from './RequestsV2DetailsLinkedRequestButton';
import { RequestsV2DetailsMoneyText } from './RequestsV2DetailsMoneyText';
import { writeRequestDetailsProperty } from './writeRequestDetailsProperty';

/**
 * Returns the value of a property: a text for which the list chooses the style, or an element with
 * its own.
 */
export function renderRequestDetailsProperty(
  property: RequestDetailsProperty,
  t: Translate,
): ReactNode {
  switch (property.type) {
    case 'text':
      // Turns null into undefined, because `typeof null` is "object" and the list would take it
      // for an element. A 0 is kept and shown.
      return property.value ?? undefined;
    case 'copyable-text':
      return <RequestsV2DetailsCopyableText value={property.value} />;
    case 'person': {
      const { value, isPictured } = property;
      const text = writeRequestDetailsProperty(property, t);
      // The picture needs both the flag and a person. Otherwise the plain text is returned, and
      // the list styles it.
      if (!isPictured || !value) return text;
      return (
        <View style={styles.person}>
          <Typography variant="labelMedium" align="right" style={styles.text}>
            {text}
          </Typography>
          <Avatar
            size="m"
            name={getLocalizedFullName(value)}
            source={getPhotoAddress(value.avatar_thumb)}
          />
        </View>
      );
    }
    case 'badge': {
      const { badgeText, badgeTextKey, badgeAppearance = 'info' } = property;
      // An empty `badgeText` also gives way to the translated key.
      const text = badgeText || (badgeTextKey ? t(badgeTextKey) : '');
      return <Badge text={text} appearance={badgeAppearance} numberOfLines={0} />;
    }
    // The texts serve as React keys, so they must differ within one property. A badge with an
    // appearance gets the primary variant, one without it the secondary.
    case 'badges':
      return (
        <View style={styles.badges}>
          {property.badges.map(({ text, appearance }) => (
            <Badge
              key={text}
              text={text}
              appearance={appearance}
              variant={appearance ? 'primary' : 'secondary'}
              numberOfLines={0}
            />
          ))}
        </View>
      );
    // A translation sent with the status wins over `getStatusLabel`. The appearance still comes
    // from the untranslated status, so it doesn't change with the language.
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
    case 'element':
      return property.element;
    case 'linked-request':
      return (
        <RequestsV2DetailsLinkedRequestButton
          sequentialId={property.sequentialId}
          employeeId={property.employeeId}
        />
      );
    // Handles the days, months, durations, dates and ranges, which are all plain texts.
    default:
      return writeRequestDetailsProperty(property, t);
  }
}

const styles = StyleSheet.create({
  person: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
  badges: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 4,
    flexShrink: 1,
  },
});
