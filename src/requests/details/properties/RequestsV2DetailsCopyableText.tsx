/*
 * Shows a value as a pressable row that copies it and confirms this with a tick in place of the
 * copy icon. A press awaits the copy first; the state changes and the timer starts only after it
 * succeeds. A failed copy therefore leaves the icon as it was and ends in a toast.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { toastFailure } from '@/components/messages/toastFailure';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Typography } from '@/design-system/Typography/Typography';
import { HIT_SLOP } from '@/design-system/utils/constants';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';
import { share } from '@/platform/share';

/** Milliseconds for which a tick confirms that the text was copied. */
const COPIED_TIME = 3000;

export function RequestsV2DetailsCopyableText({ value }: { value: string }) {
  const { t } = useTranslation();
  const [isCopied, setIsCopied] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The ref is read when the cleanup runs, so this stops the latest timer and not the one of the
  // first render. A removed row then gets no late state update.
  useEffect(() => () => clearTimeout(timer.current), []);

  async function copy() {
    await share.copy(value);
    setIsCopied(true);
    // A new press restarts the time. Without this, a second press after 2 seconds would lose its
    // tick 1 second later, when the first timer fires.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsCopied(false), COPIED_TIME);
  }

  return (
    <Pressable
      role="button"
      accessibilityLabel={`${t('label.copy')} ${value}`}
      hitSlop={HIT_SLOP}
      testID="copyable-text-button"
      onPress={() => void copy().catch(toastFailure)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Icon icon={isCopied ? IconEnum.Check : IconEnum.Copy} size={4} />
      <Typography variant="labelMedium" align="right" style={styles.text}>
        {value}
      </Typography>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, flexShrink: 1 },
  // Lets a web address that is longer than the line break.
  text: { flexShrink: 1, minWidth: 0 },
  pressed: { opacity: 0.5 },
});
