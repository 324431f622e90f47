import { SafeAreaKeyboardFooter } from '@/components/frames/KeyboardFooter/SafeAreaKeyboardFooter';
import { useRequestLeave } from '@/data/leaves/useRequestLeave';
import { Button } from '@/design-system/Button/Button';
import { useTranslation } from '@/i18n/useTranslation';

/** The button that requests a leave. Hidden when no leave can be requested for the employee. */
export function RequestLeaveFooter({ userId }: { userId: number }) {
  const { t } = useTranslation();
  const requestLeave = useRequestLeave(userId);
  if (!requestLeave) return null;
  return (
    <SafeAreaKeyboardFooter>
      <Button variant="secondary" text={t('request_leave')} onPress={requestLeave} />
    </SafeAreaKeyboardFooter>
  );
}
