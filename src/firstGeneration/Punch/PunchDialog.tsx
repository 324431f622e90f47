import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ShiftCard } from '@/components/lists/ShiftCard/ShiftCard';
import type { AttendanceDayRecord } from '@/data/attendance/AttendanceDayRecord';
import { hasNewPunch } from '@/data/punch/findPunch';
import { useChangeRest } from '@/data/punch/useChangeRest';
import { Button } from '@/design-system/Button/Button';
import { getColors } from '@/design-system/palette/attendanceColors';
import { Typography } from '@/design-system/Typography/Typography';
import type { TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import type { IsOffered } from '../data/punch/executePunch';
import { usePunchBlockQuery } from '../data/punch/punchBlockTimer';
import {
  type RequestsState,
  type RequestsType,
  RequestsTypeEnum,
} from '../data/punch/RequestsStateEnum';
import type { PunchMoment } from '../data/punch/readPunchMoment';
import type { RangeStatus } from '../data/punch/useRangeStatus';
import { ModalPanel } from './ModalPanel';

export type PunchDialogProps = {
  /** Undefined when the service has no record for today. */
  day: AttendanceDayRecord | undefined;
  punchLoading: boolean;
  onPunchRequest: (kind: RequestsState, isOffered: IsOffered) => void;
  onOpenRequests: () => void;
  onClose: () => void;
};

type Props = PunchDialogProps & {
  /** Relates a punch, made when the dialog was opened, to the shifts of `day`. */
  readMoment: (day: PunchDialogProps['day']) => PunchMoment;
  range: RangeStatus;
  /** The place of the shift, and whether the device is there. */
  header: ReactNode;
  /** The kind of shift. */
  description?: string;
  shiftText?: string;
  /** Shown above the large time. */
  caption: string;
  time: string;
  /** Shown below the large time. */
  children: ReactNode;
};

const REQUEST_TITLES: Partial<Record<RequestsType, TranslationKey>> = {
  [RequestsTypeEnum.SUBMIT_REQUEST]: 'submit_a_request',
  [RequestsTypeEnum.SUBMIT_CORRECTION_REQUEST]: 'submit_a_correction_request',
  [RequestsTypeEnum.Take_THE_DAY_OFF_OR_CALL_IN_SICK]: 'Take_the_day_off_or_call_in_sick',
};

/** The dialog that shows today's shift before a punch. */
export function PunchDialog({
  day,
  readMoment,
  range,
  header,
  description,
  shiftText = '',
  caption,
  time,
  children,
  punchLoading,
  onPunchRequest,
  onOpenRequests,
  onClose,
}: Props) {
  const { t } = useTranslation();
  const { isBlocked, blockedTimeDisplay } = usePunchBlockQuery();
  const { shift, isEarly, kind, label, getRequest } = readMoment(day);
  const isResting = useChangeRest(`${label} ${kind}`);
  const isOffered: IsOffered = ({ shift_records: [fresh] }) => {
    const then = readMoment(fresh);
    // "Record a punch" stays possible after a punch elsewhere, but would then be the opposite punch.
    const isOpposite =
      label === 'record_a_punch' && !!fresh && hasNewPunch([fresh], day ? [day] : []);
    return then.label === label && then.kind === kind && !isOpposite;
  };
  // If the device was in range when the dialog opened, its buttons stay the same, even if the
  // employee walks away meanwhile.
  const [wasInRange] = useState(range === 'inRange');
  const request = REQUEST_TITLES[getRequest(range === 'outOfRange' && !wasInRange)];
  const lateRequest = REQUEST_TITLES[getRequest(!wasInRange)];
  // The button for a request depends on whether the device is in range. While that is unknown, its
  // place stays empty, because a button must not change while somebody presses it.
  const isOpen = range === 'fetching' && request !== lateRequest;
  const times = keepLeftToRight(
    `${shift?.shift_start_time ?? ''} — ${shift?.shift_end_time ?? ''}`,
  );
  return (
    <ModalPanel>
      <View style={styles.header}>{header}</View>
      <ShiftCard
        {...(shift?.shift_color && getColors(shift.shift_color))}
        description={description}
        timeDuration={shift ? `${shiftText}${times}` : t('no_shift_assigned')}
        hideOption
      />
      <View style={styles.texts}>
        <Typography align="center" appearance="secondary">
          {caption}
        </Typography>
        <Typography
          variant="headlineMedium"
          align="center"
          appearance={isEarly ? 'stateDanger' : 'primary'}
        >
          {time}
        </Typography>
        {children}
      </View>
      <Button
        testID="create-punch-button"
        text={isBlocked ? t('label.countdown', { Countdown: blockedTimeDisplay }) : t(label)}
        appearance={isEarly ? 'danger' : 'default'}
        loading={punchLoading && !isBlocked}
        disabled={punchLoading || isBlocked || isResting}
        onPress={() => onPunchRequest(kind, isOffered)}
      />
      {lateRequest || isEarly ? (
        <View style={styles.second}>
          {request && !isOpen ? (
            <Button
              variant="secondary"
              text={t(request)}
              onPress={() => {
                onClose();
                onOpenRequests();
              }}
            />
          ) : null}
          {isEarly && !request && !isOpen ? (
            <Button variant="secondary" text={t('goBack')} onPress={onClose} />
          ) : null}
        </View>
      ) : null}
    </ModalPanel>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 24,
  },
  texts: { gap: 4, paddingVertical: 12 },
  second: { minHeight: 40 },
});
