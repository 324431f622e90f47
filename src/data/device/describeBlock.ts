/*
 * Turns the scope and type of a device block into the texts for the person and the event for
 * analytics. Both functions test the type first, and a type they don't name, null included, ends
 * in the general "blocked" result. The scope then chooses between the wording for punching and for
 * the whole app.
 */
import type { BlockScope, BlockType } from '@/core/device/useDeviceBindingStore';
import { MIXPANEL_EVENTS } from '@/core/telemetry/MIXPANEL_EVENTS';
import type { TranslationKey } from '@/i18n/i18n';

type Description = { title: TranslationKey; text: TranslationKey };

/** Explains why this device is blocked. */
export function describeBlock(
  scope: BlockScope | null,
  type: BlockType | null,
  canAsk: boolean,
): Description {
  // Here a missing scope gives the general text, as only 'blockPunches' selects the one about
  // attendance.
  if (type === 'pending_device') {
    const isPunching = scope === 'blockPunches';
    return {
      title: 'mobile.pending_approval.header',
      text: isPunching
        ? 'mobile.pending_approval.description-attendance'
        : 'mobile.pending_approval.description',
    };
  }
  if (type === 'device_used_by_another_employee') {
    return {
      title: 'label.device_frauds.request.device_already_registered_title',
      text: 'mobile.device_linked_other_account.description',
    };
  }
  // `canAsk` matters for this type alone: someone who can't send the request is told to turn to
  // the administrator.
  const isLeftToAdministrator = type === 'create_registration_request' && !canAsk;
  return {
    title: 'mobile.attendance_blocked.blocked_header',
    text: isLeftToAdministrator
      ? 'label.ask_administrator_to_link_device'
      : 'mobile.attendance_blocked.blocked_description',
  };
}

/** The analytics event for showing a block. */
export function getBlockEvent(scope: BlockScope | null, type: BlockType | null): string {
  // Every other scope, null included, is reported with the attendance events.
  const isApp = scope === 'blockAppUsage';
  if (type === 'pending_device') {
    return isApp
      ? MIXPANEL_EVENTS.device_bind_app_block_pending_request
      : MIXPANEL_EVENTS.device_bind_attendance_block_pending_request;
  }
  if (type === 'device_used_by_another_employee') {
    return isApp
      ? MIXPANEL_EVENTS.device_bind_app_block_linked_another_account
      : MIXPANEL_EVENTS.device_bind_attendance_block_linked_another_account;
  }
  return isApp
    ? MIXPANEL_EVENTS.device_bind_app_block_request
    : MIXPANEL_EVENTS.device_bind_attendance_block_request;
}
