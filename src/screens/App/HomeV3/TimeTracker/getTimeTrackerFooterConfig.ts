/*
 * Turns the location permission, the day's punching rules and the nearest place into a badge and
 * an optional link for the card's footer. Permission problems are settled first and hide
 * everything else, because no place can be judged without a position. Otherwise the badge is
 * chosen, and its action decides whether the link to the list of places is added.
 */
import type { GeolocationState } from '@/data/geolocation/useGeolocationStore';
import { getAddress } from '@/data/punch/getAddress';
import { type PunchRestriction, RestrictionConfigEnum } from '@/data/punch/PunchRestriction';
import type { NearestLocation } from '@/data/timeTracker/findNearestLocation';
import type { BadgeAppearance } from '@/design-system/Badge/badgeText';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import type { Translate } from '@/i18n/i18n';

/**
 * What a press should lead to. These are plain names, so this module stays free of side effects
 * and the caller carries them out.
 */
export type FooterAction = 'locations' | 'askPermission' | 'appSettings' | 'locationSettings';

export type FooterBadge = {
  text: string;
  appearance: BadgeAppearance;
  icon?: string;
  action?: FooterAction;
};

/** Whether the employee is at a place where punching is allowed, and what can be done if not. */
export type TimeTrackerFooterConfig = {
  badge: FooterBadge;
  link?: { text: string; icon: string; isDanger?: boolean; action: FooterAction };
};

/**
 * `nearest` is undefined when no place was found, and `hasFailed` matters only while `restriction`
 * is missing.
 */
type Facts = Pick<GeolocationState, 'permission' | 'loading'> & {
  restriction: PunchRestriction | undefined;
  hasFailed: boolean;
  nearest: NearestLocation | undefined;
  locationsCount: number;
  t: Translate;
  language: string;
};

const failed = (text: string, action?: FooterAction): FooterBadge => ({
  text,
  appearance: 'danger',
  icon: IconEnum.CircleExclamation,
  action,
});

/**
 * Undefined means that the permission is no obstacle: it is either granted or not known yet.
 */
function getPermissionConfig({ permission, t }: Facts): TimeTrackerFooterConfig | undefined {
  const icon = IconEnum.Gear;
  if (permission === 'unavailable') return { badge: failed(t('status.geolocation_off')) };
  if (permission === 'disabled') {
    return {
      badge: failed(t('status.geolocation_off'), 'locationSettings'),
      link: { text: t('label.enable_geolocation'), icon, action: 'locationSettings' },
    };
  }
  // After 'denied' the badge leads to another request, while after 'blocked' it leads to the app's
  // settings. The link opens the settings in both cases.
  if (permission === 'blocked' || permission === 'denied') {
    const action = permission === 'denied' ? 'askPermission' : 'appSettings';
    return {
      badge: failed(t('status.no_permission'), action),
      link: { text: t('label.allow_using_location'), icon, action: 'appSettings' },
    };
  }
  return undefined;
}

/**
 * The order matters: an unfinished check comes before missing rules, and the rules before the
 * distance. Otherwise a place could be reported as missing while it is still being looked up.
 */
function getPlaceBadge(facts: Facts): FooterBadge {
  const { permission, loading, hasFailed, restriction, nearest, t, language } = facts;
  if (!permission || loading) return { text: t('status.checking_location'), appearance: 'info' };
  if (!restriction) {
    return hasFailed
      ? failed(t('something_went_wrong').trim())
      : { text: `${t('design_system.loading')}...`, appearance: 'info' };
  }
  const icon = IconEnum.CircleCheck;
  // These two keys settle the badge without a place. Another key, or none, falls through to the
  // nearest place.
  switch (restriction.punch_restriction_config?.key) {
    case RestrictionConfigEnum.NO_RESTRICTION:
      return { text: t('status.anywhre'), appearance: 'success', icon };
    case RestrictionConfigEnum.NOT_ALLOWED:
      return { text: t('status.blocked'), appearance: 'info', icon: IconEnum.CircleXmark };
    default:
  }
  if (!nearest) return failed(t('status.no_location_found'));
  if (!nearest.inside) return failed(t('status.out_of_range'), 'locations');
  const text = getAddress(nearest.location, language);
  return { text, appearance: 'success', icon, action: 'locations' };
}

export function getTimeTrackerFooterConfig(facts: Facts): TimeTrackerFooterConfig {
  const { nearest, locationsCount, t } = facts;
  const permissionConfig = getPermissionConfig(facts);
  if (permissionConfig) return permissionConfig;
  const badge = getPlaceBadge(facts);
  // The 'locations' action marks the two results that have a nearest place. With three permitted
  // places and the nearest out of range, the badge is red and the link counts 3 and is marked as
  // danger.
  if (badge.action !== 'locations') return { badge };
  return {
    badge,
    link: {
      text: t('label.locations_allowed_count', { count: locationsCount }),
      icon: IconEnum.LocationDot,
      isDanger: !nearest?.inside,
      action: 'locations',
    },
  };
}
