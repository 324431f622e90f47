/*
 * Confirms a recorded punch with a sheet whose message and buttons depend on how the punch related
 * to the shift. `kind` looks up an entry in one table, and the rendering follows from which
 * optional parts that entry has. The ways out are closing the sheet, or closing it and going on to
 * the requests.
 */
import { NoticeSheet } from '@/components/sheets/NoticeSheet/NoticeSheet';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Typography } from '@/design-system/Typography/Typography';
import type { TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { type RequestsState, RequestsStateEnum } from '../data/punch/RequestsStateEnum';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  /** How the punch related to the shift. */
  kind: RequestsState;
  /** Opens the requests, one of which can explain the punch. */
  onOpenRequests: () => void;
};

/**
 * The order in `buttons` matters: the first text belongs to the button that only closes, the
 * second to the one that also opens the requests.
 */
type Texts = {
  message: TranslationKey;
  /** Without buttons, the sheet is closed by a swipe or a press outside. */
  buttons?: readonly [close: TranslationKey, request: TranslationKey];
  /**
   * Adds the hint about an excuse. A punch outside the window has buttons but not this hint,
   * because its second button leads to a correction request.
   */
  isExcusable?: boolean;
};

/**
 * Typed as a full `Record`, so a new kind of request state doesn't compile until it has its texts
 * here.
 */
const TEXTS: Record<RequestsState, Texts> = {
  [RequestsStateEnum.PUNCHING]: { message: 'punch_recorded_successfully' },
  [RequestsStateEnum.OUT_OF_WINDOW]: {
    message: 'an_out_of_clocking_windows_punch_recorded_successfully',
    buttons: ['Done', 'submit_a_correction_request'],
  },
  [RequestsStateEnum.ARRIVED_LATE]: {
    message: 'late_punch_in_recorded_successfully',
    buttons: ['no_Just_arrived_early', 'submit_excuse_request'],
    isExcusable: true,
  },
  [RequestsStateEnum.LEAVE_EARLY]: {
    message: 'early_punch_out_recorded_successfully',
    buttons: ['no_Just_left_early', 'submit_excuse_request'],
    isExcusable: true,
  },
};

/** Confirms a punch that was made on home. */
export function PunchDoneModal({ isVisible, onClose, kind, onOpenRequests }: Props) {
  const { t } = useTranslation();
  // An ordinary punch has no `buttons`, which also lowers the sheet's `minHeight` from 0.45 to
  // 0.3.
  const { message, buttons, isExcusable } = TEXTS[kind];
  return (
    <NoticeSheet
      visible={isVisible}
      icon={IconEnum.Check}
      color="green"
      title={t(message)}
      body={t('mobile.punch.success')}
      minHeight={buttons ? 0.45 : 0.3}
      onDismiss={onClose}
    >
      {isExcusable ? (
        <Typography align="center">
          {t('if_you_have_valid_reason_you_can_submit_an_excuse_request')}
        </Typography>
      ) : null}
      {buttons ? (
        <>
          <Button text={t(buttons[0])} onPress={onClose} />
          <Button
            variant="secondary"
            text={t(buttons[1])}
            onPress={() => {
              // Closes first, so that the confirmation doesn't remain open over the requests.
              onClose();
              onOpenRequests();
            }}
          />
        </>
      ) : null}
    </NoticeSheet>
  );
}
