/*
 * Shows a line of text and a button for requesting another code, with the seconds left while the
 * button is blocked. The parent owns `sentAt` and has to renew it after a resend for the pause to
 * start again.
 */
import { StyleSheet, View } from 'react-native';
import { useSecondTick } from '@/core/clock/clockTicks';
import { Typography } from '@/design-system/Typography/Typography';
import { HIT_SLOP } from '@/design-system/utils/constants';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';
import { getSecondsLeft } from './getSecondsLeft';

const styles = StyleSheet.create({
  block: { alignItems: 'flex-start', gap: 4 },
});

type Props = {
  /** When the last code was sent, in milliseconds. */
  sentAt: number;
  isBusy: boolean;
  onPress: () => void;
};

/** Asks for another code, once a minute at most. */
export function ResendCode({ sentAt, isBusy, onPress }: Props) {
  const { t } = useTranslation();
  // Derived from the tick's time on each render and not counted down in state. A code sent 25.4
  // seconds ago counts as 25 whole seconds, which leaves 35.
  const count = getSecondsLeft(sentAt, useSecondTick(true).valueOf());
  // Blocked during the pause and also while a request is running, even if the pause is over.
  const isDisabled = count > 0 || isBusy;
  return (
    <View style={styles.block}>
      <Typography appearance="secondary">{t('label.code_resent_request')}</Typography>
      <Pressable
        accessibilityRole="button"
        disabled={isDisabled}
        aria-busy={isBusy}
        hitSlop={HIT_SLOP}
        onPress={onPress}
      >
        <Typography variant="labelMedium" appearance={isDisabled ? 'tertiary' : 'primary'}>
          <Typography variant={null} appearance={null} decoration="underline">
            {t('label.resend_code')}
          </Typography>
          {count > 0 && ` ${t('in_time')} ${count} ${t('seconds_wo_count', { count })}`}
        </Typography>
      </Pressable>
    </View>
  );
}
