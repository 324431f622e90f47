import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { NoticeSheet } from '@/components/sheets/NoticeSheet/NoticeSheet';
import { useDeviceBindingStore } from '@/core/device/useDeviceBindingStore';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { signOut } from '@/data/session/signOut';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { DeviceRequestConfirmationSheetV2 } from './DeviceRequestConfirmationSheetV2';
import { describeBlock } from './describeBlock';
import { useBlockReports } from './useBlockReports';

/** One sheet leaves before the next one comes. */
const HAND_OVER = 700;

/** What follows the sheet that tells of the block. */
type Step = 'waiting' | 'confirming' | 'submitted';

/** Tells why the service holds this device back, and what can be done about it. */
export default function DeviceBindingSheetV2() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { reportBlock, reportSignOut } = useBlockReports();
  const block = useDeviceBindingStore();
  const { showDeviceBindingSheet, blockScope, blockType } = block;
  const [step, setStep] = useState<Step>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const isShown = showDeviceBindingSheet && !step;
  const report = useEffectEvent(reportBlock);
  useEffect(() => {
    if (isShown) report();
  }, [isShown]);

  const show = (isVisible: boolean) =>
    block.setDeviceBindingSheet({ show: isVisible, blockScope, blockType });

  // Refusals go on meanwhile, and each would raise the first sheet again.
  function moveOn(next: Step) {
    clearTimeout(timer.current);
    setStep('waiting');
    timer.current = setTimeout(() => setStep(next), HAND_OVER);
  }

  function endConfirmation(isAccepted: boolean) {
    if (isAccepted) return moveOn('submitted');
    setStep(undefined);
    if (blockScope === 'blockAppUsage') show(true);
  }

  const isApp = blockScope === 'blockAppUsage';
  const canAsk = blockType === 'create_registration_request';
  const { title, text } = describeBlock(blockScope, blockType);
  return (
    <>
      <NoticeSheet
        visible={isShown}
        icon={canAsk ? IconEnum.CircleExclamation : IconEnum.CircleInfo}
        color={canAsk ? 'red' : 'grey'}
        title={t(title)}
        body={t(text)}
        isClosable={!isApp}
        onDismiss={() => show(false)}
      >
        {canAsk && (
          <Button
            text={t('mobile.attendance_blocked.cta-request')}
            onPress={() => {
              show(false);
              moveOn('confirming');
            }}
            style={layoutSharedStyles.mt16}
          />
        )}
        {isApp && (
          <Button
            variant="secondary"
            appearance="danger"
            iconLeading={IconEnum.ArrowRightFromBracket}
            flipIconLeadingForRTL
            text={t('mobile.request_change.cta-signout')}
            onPress={() => {
              setStep('waiting');
              show(false);
              reportSignOut();
              void dispatch(signOut());
            }}
            style={canAsk ? layoutSharedStyles.mt4 : layoutSharedStyles.mt16}
          />
        )}
      </NoticeSheet>
      <DeviceRequestConfirmationSheetV2 visible={step === 'confirming'} onClose={endConfirmation} />
      <NoticeSheet
        visible={step === 'submitted'}
        icon={IconEnum.Check}
        color="green"
        title={t('mobile.request_change.submitted-header')}
        body={t('mobile.request_change.submitted-description')}
        onDismiss={() => {
          setStep(undefined);
          block.setRequestBlocked(false);
        }}
      />
    </>
  );
}
