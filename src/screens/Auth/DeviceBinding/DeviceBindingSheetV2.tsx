/*
 * Turns the state of `useDeviceBindingSteps` into three sheets: the notice about the block, the
 * confirmation of a request and the notice that it has been submitted. The hook decides which of
 * them is visible and supplies the handlers, so no state is kept here. A loading modal shows while
 * the hook reports that the person is leaving.
 */
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { NoticeSheet } from '@/components/sheets/NoticeSheet/NoticeSheet';
import { getPath } from '@/core/telemetry/getPath';
import { useDeviceBindingSteps } from '@/data/device/useDeviceBindingSteps';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { DeviceRequestConfirmationSheetV2 } from './DeviceRequestConfirmationSheetV2';

/** Says why the service has blocked this device, and what the person can do about it. */
export default function DeviceBindingSheetV2() {
  const { t } = useTranslation();
  const steps = useDeviceBindingSteps({ page: getPath.HomeV3ScreenPath });
  // `title` and `text` are translation keys, not finished texts, and go through `t` below.
  const { canAsk, title, text } = steps;
  // A block of the whole app makes the first sheet unclosable and adds the sign-out button, so
  // that the person still has a way on. With another scope the sheet can be closed and has no such
  // button.
  const isApp = steps.blockScope === 'blockAppUsage';
  // Changes only the look: a red exclamation mark instead of a grey information sign. Whether the
  // request button appears depends on `canAsk` alone.
  const isUnlinked = steps.blockType === 'create_registration_request';
  return (
    <>
      <NoticeSheet
        visible={steps.isShown}
        icon={isUnlinked ? IconEnum.CircleExclamation : IconEnum.CircleInfo}
        color={isUnlinked ? 'red' : 'grey'}
        title={t(title)}
        body={t(text)}
        isClosable={!isApp}
        onDismiss={steps.hide}
      >
        {canAsk && (
          <Button text={t('mobile.attendance_blocked.cta-request')} onPress={steps.request} />
        )}
        {isApp && (
          <Button
            variant="secondary"
            appearance="danger"
            iconLeading={IconEnum.ArrowRightFromBracket}
            flipIconLeadingForRTL
            text={t('mobile.request_change.cta-signout')}
            onPress={() => void steps.leave()}
          />
        )}
      </NoticeSheet>
      <DeviceRequestConfirmationSheetV2
        visible={steps.isConfirming}
        onClose={steps.endConfirmation}
      />
      <NoticeSheet
        visible={steps.isSubmitted}
        icon={IconEnum.Check}
        color="green"
        title={t('mobile.request_change.submitted-header')}
        body={t('mobile.request_change.submitted-description')}
        onDismiss={steps.endNotice}
      />
      {steps.isLeaving && <LoadingModal />}
    </>
  );
}
