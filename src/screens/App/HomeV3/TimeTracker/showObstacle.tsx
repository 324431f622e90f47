/*
 * Shows a toast that explains why a punch can't go ahead. The obstacle selects an entry in a fixed
 * table, whose translation keys are translated only when the toast is shown, so the current
 * language applies. Obstacles that can be removed in the settings also get a button that leads
 * there.
 */
import { openLocationServicesSettings } from '@/core/device/openLocationServicesSettings';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Toast } from '@/design-system/Toast/Toast';
import { type TranslationKey, t } from '@/i18n/i18n';
import { links } from '@/platform/links';
import type { Obstacle } from './findObstacle';

/**
 * Without `openSettings` the toast has no button, and without `appearance` it is shown as
 * 'danger'.
 */
type Message = {
  title: TranslationKey;
  description?: TranslationKey;
  appearance?: 'danger' | 'info';
  openSettings?: () => Promise<void>;
};

/**
 * The `Record` type makes a new obstacle a type error until it has a message here. 'disabled'
 * opens the device's location services, 'notPermitted' the app's own settings.
 */
const MESSAGES: Record<Obstacle, Message> = {
  unavailable: { title: 'status.geolocation_off' },
  disabled: {
    title: 'status.geolocation_off',
    description: 'label.enable_geolocation',
    openSettings: openLocationServicesSettings,
  },
  notPermitted: {
    title: 'status.no_permission',
    description: 'label.allow_using_location',
    openSettings: links.openSettings,
  },
  mocked: {
    title: 'communcation.location_out_of_range',
    description: 'description.disable_any_apps_that_can_change_your_location.',
  },
  notFound: {
    title: 'communcation.failed_to_fetch_your_location',
    description: 'label.try_again_later',
    appearance: 'info',
  },
  noPlace: { title: 'status.no_location_found', description: 'label.something_went_wrong' },
  outOfRange: {
    title: 'label.out_of_range',
    description: 'communcation.out_of_range_description',
  },
};

export function showObstacle(obstacle: Obstacle): void {
  // 'notFound' overrides the default with 'info'.
  const { title, description, appearance = 'danger', openSettings } = MESSAGES[obstacle];
  Toast.show({
    appearance,
    title: t(title),
    description: description && t(description),
    actionPrimary: openSettings && (
      <Button
        size="s"
        iconLeading={IconEnum.Gear}
        text={t('label.open_settings')}
        onPress={() => void openSettings()}
      />
    ),
  });
}
